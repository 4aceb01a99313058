/*
 * Turns backend codes into translated wording for the failure views. Each function looks a code up
 * in a constant table, appends the result to a key prefix and passes the key to t.
 */
import type { TextKey, Translate } from '@frontend/monorepo-intl-legacy';
import { lookUp } from '@frontend/portfolio-sdk';
import type { failureTexts } from './texts';

/**
 * Narrows t to the keys of failureTexts, which the composed keys below have to match.
 */
type T = Translate<TextKey<typeof failureTexts>>;

/**
 * Several codes may share one text. A new value here also needs a matching
 * TRANSACTION_DETAILS.FAILURE entry in texts.ts.
 */
const FAILURES = {
  insufficient_funds: 'INSUFFICIENT_FUNDS',
  payment: 'PAYMENT_ERROR',
  card_declined_by_issuer: 'CARD_DECLINED',
  payment_not_approved: 'NOT_APPROVED',
  name_mismatch: 'NAME_MISMATCH',
  returned: 'RETURNED',
  quantity_too_small: 'QUANTITY_TOO_SMALL',
  withdrawal_amount_too_small: 'QUANTITY_TOO_SMALL',
  quantity_too_large: 'AMOUNT_TOO_LARGE',
  insufficient_order_book_liquidity: 'AMOUNT_TOO_LARGE',
  withdrawal_amount_too_large: 'AMOUNT_TOO_LARGE',
  funding_rail_transaction_limit_exceeded: 'FUNDING_LIMIT',
  market_volatility: 'MARKET_VOLATILITY',
  user_locked: 'ACCOUNT_ERROR',
  user_kyc_deny_trading: 'ACCOUNT_ERROR',
  user_kyc_finprom_assessment_locked: 'ACCOUNT_ERROR',
  user_kyc_onboarding_cool_off: 'ACCOUNT_ERROR',
  user_kyc_need_finprom_survey: 'ACCOUNT_ERROR',
  user_temporarily_restricted: 'ACCOUNT_ERROR',
  insufficient_margin: 'INSUFFICIENT_MARGIN',
  canadian_suitability_limit_exceeded: 'UNSUITABLE',
  canadian_acquisition_limit_exceeded: 'UNSUITABLE',
  asset_coming_soon: 'ASSET_COMING_SOON',
  asset_not_tradable: 'ASSET_NOT_TRADABLE',
} as const;

/**
 * A missing reason gives undefined, which callers filter out, but an unlisted one gives
 * SYSTEM_ERROR. For example, withdrawal_amount_too_small becomes QUANTITY_TOO_SMALL, "The amount
 * was below the minimum."
 */
export function getFailureMessage({ t, failureReason }: { t: T; failureReason?: string }) {
  if (!failureReason) return undefined;
  return t(`TRANSACTION_DETAILS.FAILURE.${lookUp(FAILURES, failureReason) ?? 'SYSTEM_ERROR'}`);
}

const INTERVALS = {
  day: 'RECURRING_DAILY',
  week: 'RECURRING_WEEKLY',
  two_weeks: 'RECURRING_BIWEEKLY',
  month: 'RECURRING_MONTHLY',
  quarter: 'RECURRING_QUARTERLY',
  year: 'RECURRING_YEARLY',
} as const;

/**
 * A price trigger wins over any interval. Otherwise two_weeks, say, gives RECURRING_BIWEEKLY, and
 * an unlisted interval gives undefined without calling t.
 */
export function getOrderType(t: T, triggerType: string | undefined, interval = '') {
  const name = triggerType === 'price' ? 'CUSTOM_ORDER' : lookUp(INTERVALS, interval);
  return name && t(`TRANSACTION_DETAILS.ORDER_TYPE.${name}`);
}
