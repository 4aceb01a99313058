import {
  type QuoteAsset,
  type QuoteLimits,
  type QuoteSideLimits,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { type getPtlQuoteLimits, useGetPtlQuoteLimits as useLimits } from '../../operations';
import { asTradeRequest, ZWEB_CONFIG_OVERRIDE } from '../../request';
import { trimDecimals } from '../../util';
import { type AnswerOf, type DataOptions, useDataOptions } from '../dataQuery';
import { withParsedError } from './limitsErrors';

type Answer = AnswerOf<typeof getPtlQuoteLimits>;

/**
 * More than anybody has, in any currency: the limits are then those that hold for all. For what runs
 * later, and while the balance can't be read.
 */
export const ANY_BALANCE = '1000000000000';

export const SUPPORTED_ASSET_CLASSES: readonly string[] = ['currency', 'tokenized_asset'];

/** What may be entered, in the asset that is spent and in the one that is received. */
export interface PtlQuoteBounds {
  min: string;
  max: string;
  min_in_receive: string;
  max_in_receive: string;
}

export type PtlQuoteLimitsQuery = {
  spend_asset?: QuoteAsset;
  receive_asset?: QuoteAsset;
  display_asset?: QuoteAsset;
  funding_type?: string;
  /** Of the asset that is spent. */
  user_balance?: string;
};

export type PtlQuoteLimitsOptions<Selected> = DataOptions<Answer, PtlQuoteBounds, Selected>;

const cut = (amount: string, { precision }: QuoteSideLimits) =>
  precision ? trimDecimals(amount, { decimals: precision }) : amount;

export const selectPtlQuoteLimits = ({
  spendLimits: spend,
  receiveLimits: receive,
}: QuoteLimits): PtlQuoteBounds => ({
  min: cut(spend.minimum_tradable_amount, spend),
  max: cut(spend.maximum, spend),
  min_in_receive: cut(receive.minimum_tradable_amount, receive),
  max_in_receive: cut(receive.maximum, receive),
});

const toBounds = (answer: Answer) => selectPtlQuoteLimits(selectResult(answer));

const isSupported = (side: QuoteAsset | undefined) =>
  Boolean(side?.asset && SUPPORTED_ASSET_CLASSES.includes(side.class));

const canBeAsked = (query: PtlQuoteLimitsQuery) =>
  isSupported(query.spend_asset) &&
  isSupported(query.receive_asset) &&
  Boolean(query.funding_type && query.user_balance);

/** Waits until both assets, the way to pay and the balance are known. */
export function useGetPtlQuoteLimits<Selected = PtlQuoteBounds>({
  params: { query },
  options,
}: {
  params: { query: PtlQuoteLimitsQuery };
  options?: PtlQuoteLimitsOptions<Selected>;
}) {
  const limits = useLimits({
    params: asTradeRequest({ query, config: ZWEB_CONFIG_OVERRIDE }),
    options: {
      ...useDataOptions(toBounds, options),
      enabled: canBeAsked(query) && (options?.enabled ?? true),
    },
  });
  return withParsedError(limits);
}
