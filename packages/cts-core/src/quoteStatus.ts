import type { QuoteStatus } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { type QueryFunctionContext, useQuery } from '@tanstack/react-query';
import type { AnswerOf } from './data/dataQuery';
import { isClientError } from './makeRetry';
import * as operations from './operations';

type Answer = AnswerOf<typeof operations.statusPtlQuoteV2>;
type StatusArgs<Selected> = Parameters<
  typeof operations.createStatusPtlQuoteV2QueryOptions<Selected>
>[0];

/** Any text but the three terminal ones is a step on the way. */
export type PtlQuoteStatus = string;

const TERMINAL: readonly unknown[] = ['QuoteCancelled', 'OrderComplete', 'CreditTransferComplete'];
const POLL_INTERVAL_MS = 2000;

export const isTerminalQuoteStatus = (status: PtlQuoteStatus | undefined): boolean =>
  TERMINAL.includes(status);

const memberOf = (value: unknown, name: string): unknown =>
  typeof value === 'object' && value !== null ? Reflect.get(value, name) : undefined;

const hasStatus = (body: unknown): body is Answer['data'] =>
  typeof memberOf(memberOf(body, 'result'), 'status') === 'string';

export function extractQuoteStatusFromQueryData(value: unknown): PtlQuoteStatus | undefined {
  if (typeof value === 'string') return value;
  const body = memberOf(value, 'data');
  return hasStatus(body) ? body.result.status : undefined;
}

/** Errors inside an HTTP 200 answer fail the call, but a status beside them is still the status. */
export function recoverQuoteStatusResponse(error: unknown): Answer | undefined {
  if (!isZwebRequestError(error)) return undefined;
  const { zwebData: data, request, response } = error;
  return response?.status === 200 && hasStatus(data) ? { data, request, response } : undefined;
}

/** A `refetchInterval` that follows a quote to its end, or until the backend refuses to tell. */
export const pollUntilQuoteEnds = ({ state }: { state: { data: unknown; error: unknown } }) =>
  isTerminalQuoteStatus(extractQuoteStatusFromQueryData(state.data)) || isClientError(state.error)
    ? false
    : POLL_INTERVAL_MS;

const withRecovery = <
  Options extends { queryFn: (context: QueryFunctionContext) => Promise<Answer> },
>(
  options: Options,
): Options => ({
  ...options,
  queryFn: (context: QueryFunctionContext) =>
    options.queryFn(context).catch((error) => {
      const answer = recoverQuoteStatusResponse(error);
      if (!answer) throw error;
      return answer;
    }),
});

export const createStatusPtlQuoteV2QueryOptions = <Selected = QuoteStatus>(
  args: StatusArgs<Selected>,
) => withRecovery(operations.createStatusPtlQuoteV2QueryOptions(args));

export const createStatusBulkPtlQuoteQueryOptions = <Selected = QuoteStatus>(
  args: StatusArgs<Selected>,
) => withRecovery(operations.createStatusBulkPtlQuoteQueryOptions(args));

export const useStatusPtlQuoteV2 = <Selected = QuoteStatus>(args: StatusArgs<Selected>) =>
  useQuery(createStatusPtlQuoteV2QueryOptions(args));

export const useStatusBulkPtlQuote = <Selected = QuoteStatus>(args: StatusArgs<Selected>) =>
  useQuery(createStatusBulkPtlQuoteQueryOptions(args));
