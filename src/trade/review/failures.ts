/*
 * Decides what the review does next when an order has failed. An error is tested from the most
 * specific case to the most general, and the result is a plain description of a step, so nothing
 * is shown or navigated here. The table covers errors for which the name alone is enough; those
 * that need a value, the funding type or the schedule are handled in code before it.
 */
import {
  InvalidFundingMethodError,
  PlaidError,
  QuoteExpiredError,
  WorldPayError,
} from '@frontend/cts-core';
import type { ErrorPanelName, ErrorPanelParams } from '../panels/TradeErrorPanel/errorPanels';

/** What the review does about an order that certainly failed. */
export type FailureStep =
  | { step: 'panel'; name: ErrorPanelName; params?: ErrorPanelParams }
  | { step: 'cardAlert'; error: WorldPayError }
  | { step: 'askCode' | 'askSuitability' };

/**
 * Keyed by `error.name`. Expired, cancelled and invalid quotes share one panel.
 */
const PANELS: Record<string, ErrorPanelName | undefined> = {
  UserLockedError: 'TradeUserLockedErrorPanel',
  InsufficientFundsError: 'TradeInsufficientFundsErrorPanel',
  DepositsExceededError: 'TradeDepositsExceededErrorPanel',
  DeclinesExceededError: 'TradeDeclinesExceededErrorPanel',
  QuoteExpiredError: 'TradeQuoteExpiredErrorPanel',
  QuoteCancelledError: 'TradeQuoteExpiredErrorPanel',
  InvalidQuoteError: 'TradeQuoteExpiredErrorPanel',
  CanadianAcquisitionLimitsError: 'TradeCanadianAcquisitionLimitsErrorPanel',
  PatternDayTradingProtectionError: 'TradePatternDayTradingProtectionErrorPanel',
  PotentialWashTradeError: 'TradePotentialWashTradeErrorPanel',
};

export const isLateDeposit = (error: unknown) =>
  error instanceof QuoteExpiredError && error.isDeposit;

/**
 * Saves repeating the `step` tag, which the union needs to tell its members apart.
 */
const panel = (name: ErrorPanelName, params?: ErrorPanelParams): FailureStep => ({
  step: 'panel',
  name,
  params,
});

export function toFailureStep(
  error: Error,
  { fundingType, isScheduled }: { fundingType: string; isScheduled: boolean },
): FailureStep {
  // The error itself travels along, because the alert is built from it.
  if (error instanceof WorldPayError) return { step: 'cardAlert', error };
  // Only an execution has room for the customer's answer.
  if (!isScheduled && error.name === 'TfaError') return { step: 'askCode' };
  // For a scheduled order this error isn't in the table either, so it ends at the unknown-error
  // panel. The same goes for `TfaError`.
  if (!isScheduled && error.name === 'CanadianSuitabilityLimitsError')
    return { step: 'askSuitability' };
  // The panel gets the bank link's error code as a parameter.
  if (error instanceof PlaidError) {
    return panel('TradePlaidErrorPanel', { errorCode: error.errorCode });
  }
  // Only wallet payments have this panel. With any other funding type, such as a card, the same
  // error falls through to the unknown-error panel.
  if (error instanceof InvalidFundingMethodError && ['apple', 'google'].includes(fundingType)) {
    return panel('TradeWalletPayErrorPanel', { variant: fundingType });
  }
  // Must stand before the table, whose entry for an expired quote would hide that a deposit was
  // involved.
  if (isLateDeposit(error)) return panel('TradeDepositQuoteExpiredErrorPanel');
  // A name that isn't in the table still gets a panel, so every error leads to some step.
  return panel(PANELS[error.name] ?? 'TradeUnknownErrorPanel');
}
