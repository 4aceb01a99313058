import { defineUnsettled, type MoneyOutcome, useMoneyAction } from '@frontend/money-action';
import {
  getOwnedAssetsCacheKeys,
  getPtlQuoteLimitsCacheKeys,
  getUserBundlesCacheKeys,
  type QuoteExecution,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { useMemo, useRef } from 'react';
import * as operations from '../operations';
import {
  recoverQuoteStatusResponse,
  useStatusBulkPtlQuote,
  useStatusPtlQuoteV2,
} from '../quoteStatus';
import { tradeRequest } from '../request';
import { findStrayPayment } from '../tradeErrors';
import { useChallenge } from './useChallenge';
import { type ExecutedQuote, toTradeError, toVerdict } from './verdict';

/** By the quote's id. */
export const unsettledQuote = defineUnsettled('trade.unsettledQuote');
export const unsettledBulkQuote = defineUnsettled('trade.unsettledBulkQuote');

export const SINGLE = {
  execute: operations.executePtlQuote,
  readStatus: operations.statusPtlQuoteV2,
  useStatus: useStatusPtlQuoteV2,
  unsettled: unsettledQuote,
};

export const BULK = {
  execute: operations.executeBulkPtlQuote,
  readStatus: operations.statusBulkPtlQuote,
  useStatus: useStatusBulkPtlQuote,
  unsettled: unsettledBulkQuote,
};

export type QuoteKind = typeof SINGLE | typeof BULK;

/** Succeeded, failed with nothing paid, or not known yet. */
export type TradeOutcome<Result = ExecutedQuote> =
  Exclude<MoneyOutcome<Result>, { status: 'failed' }> | { status: 'failed'; error: Error };

export interface ExecutionOptions<Result = ExecutedQuote> {
  onOutcome?: (outcome: TradeOutcome<Result>) => void;
}

export const toTradeOutcome = <Result>(outcome: MoneyOutcome<Result>): TradeOutcome<Result> =>
  outcome.status === 'failed' ? { status: 'failed', error: toTradeError(outcome.error) } : outcome;

/** Of every bundle: its symbol comes next in the key. */
const BUNDLE_LIMITS_AND_QUOTES = ['POST', 'instant', 'bundles'];

/** Whatever moves assets must read these again. */
export const getKeysChangedByTrade = () => [
  BUNDLE_LIMITS_AND_QUOTES,
  getOwnedAssetsCacheKeys(),
  getPtlQuoteLimitsCacheKeys(),
  getUserBundlesCacheKeys(),
  operations.getAccountBalanceCacheKeys(),
  operations.getOpenOrdersCacheKeys(),
  operations.getSweepableAssetsCacheKeys(),
];

/** A status that comes with errors beside it is still the status. */
const statusIn = (answer: ReturnType<QuoteKind['readStatus']>) =>
  answer
    .catch((error) => recoverQuoteStatusResponse(error) ?? Promise.reject(error))
    .then(selectResult);

export function useQuoteExecution(kind: QuoteKind, { onOutcome }: ExecutionOptions = {}) {
  const { challenge, showChallenge, endChallenge } = useChallenge();
  // After a restart, nobody knows what paid.
  const mayBePaid = useRef(true);
  const action = useMoneyAction<{ quoteId: string; payment: QuoteExecution }, ExecutedQuote>({
    referenceOf: ({ quoteId }) => quoteId,
    async submit({ quoteId, payment }) {
      mayBePaid.current = payment.funding_type !== 'balance';
      const request = tradeRequest({ path: { quoteId }, payload: payment });
      const answer = selectResult(await kind.execute(request));
      // A status may leave out the page that the order still waits for.
      const isAnswered = async () => {
        const now = await statusIn(kind.readStatus(tradeRequest({ path: { quoteId } })));
        return !now.challenge && now.status !== answer.status;
      };
      if (answer.challenge) await showChallenge(answer.challenge, isAnswered);
      return toVerdict(quoteId, answer, { mayBePaid: mayBePaid.current });
    },
    async readStatus(quoteId, { wasAccepted }) {
      const request = tradeRequest({ path: { quoteId } });
      const answer = await statusIn(kind.readStatus(request));
      // A lost request may still arrive, and an issuer's page may still be answered. Once the
      // quote is cancelled neither can buy anything, and "nothing was paid" is true for good.
      const isLoose = answer.challenge || (answer.status === 'QuoteOpen' && !wasAccepted);
      if (!isLoose) return toVerdict(quoteId, answer, { mayBePaid: mayBePaid.current });
      const cancelled = await statusIn(operations.cancelPtlQuote(request));
      return toVerdict(quoteId, cancelled, { mayBePaid: false });
    },
    isHalfway: (error) => findStrayPayment(error) !== undefined,
    refreshes: getKeysChangedByTrade(),
    unsettled: kind.unsettled,
    onOutcome: (outcome) => onOutcome?.(toTradeOutcome(outcome)),
  });
  const { state } = action;
  const error = useMemo(
    () => (state.status === 'failed' ? toTradeError(state.error) : undefined),
    [state],
  );
  return {
    ...action,
    error,
    /** Show it while it is there; `endChallenge` when the customer leaves it. */
    challenge,
    endChallenge,
  };
}
