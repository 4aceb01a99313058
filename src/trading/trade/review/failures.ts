/*
 * Turns the error of a failed order into the one step that the review takes next: a panel, a card
 * alert, a question to the customer, or leaving. Special cases are tested first, in order, and the
 * rest is looked up by the error's name. Nothing is shown or navigated here; the caller carries
 * out the step.
 */
import {
  findStrayPayment,
  InvalidFundingMethodError,
  OrderEndedError,
  PlaidError,
  TfaError,
  WorldPayError,
} from '@frontend/cts-core';
import { type InfoPanelMessage, ORDER_ENDS } from '../panels/infoPanelParams';
import type { ErrorPanelName, ErrorPanelParams } from '../panels/TradeErrorPanel/errorPanels';

export type CodeRefusal = 'WRONG' | 'EXPIRED' | 'USED';

/** What the review does about an order that certainly failed. */
export type FailureStep =
  | { step: 'panel'; name: ErrorPanelName; params?: ErrorPanelParams }
  | { step: 'cardAlert'; error: WorldPayError }
  | { step: 'askCode'; refusal?: CodeRefusal }
  | { step: 'askSuitability' }
  | { step: 'leave'; message: InfoPanelMessage };

const CODE_REFUSALS: Record<string, CodeRefusal | undefined> = {
  'Expired two-factor code': 'EXPIRED',
  'Used two-factor code': 'USED',
};

/**
 * Keyed by the error's name, not its class. A name that is not listed ends in the unknown error
 * panel.
 */
const PANELS: Record<string, ErrorPanelName | undefined> = {
  UserLockedError: 'TradeUserLockedErrorPanel',
  InsufficientFundsError: 'TradeInsufficientFundsErrorPanel',
  InsufficientMarginError: 'TradeInsufficientMarginErrorPanel',
  DepositsExceededError: 'TradeDepositsExceededErrorPanel',
  // Such as a card that was removed on another device.
  InvalidFundingMethodError: 'TradePaymentMethodGoneErrorPanel',
  DeclinesExceededError: 'TradeDeclinesExceededErrorPanel',
  QuoteExpiredError: 'TradeQuoteExpiredErrorPanel',
  QuoteCancelledError: 'TradeQuoteExpiredErrorPanel',
  InvalidQuoteError: 'TradeQuoteExpiredErrorPanel',
  CanadianAcquisitionLimitsError: 'TradeCanadianAcquisitionLimitsErrorPanel',
  PatternDayTradingProtectionError: 'TradePatternDayTradingProtectionErrorPanel',
  PotentialWashTradeError: 'TradePotentialWashTradeErrorPanel',
  UnclearPaymentError: 'TradeUnclearPaymentErrorPanel',
};

const panel = (name: ErrorPanelName, params?: ErrorPanelParams): FailureStep => ({
  step: 'panel',
  name,
  params,
});

export function toFailureStep(
  error: Error,
  { fundingType, isScheduled }: { fundingType: string; isScheduled: boolean },
): FailureStep {
  if (error instanceof OrderEndedError) return { step: 'leave', message: ORDER_ENDS[error.end] };
  if (error instanceof WorldPayError) return { step: 'cardAlert', error };
  // Only an execution has room for the customer's answer.
  if (!isScheduled && error.name === 'TfaError') {
    // An error that has only the name carries no reason, so the code is asked for without a
    // refusal. 'Used two-factor code' gives 'USED'; a reason that is not listed gives undefined.
    const reason = error instanceof TfaError && error.reason;
    return { step: 'askCode', refusal: reason ? CODE_REFUSALS[reason] : undefined };
  }
  // For a scheduled order this error and TfaError fall through to the table, which lists neither,
  // and so reach the unknown error panel.
  if (!isScheduled && error.name === 'CanadianSuitabilityLimitsError')
    return { step: 'askSuitability' };
  if (error instanceof PlaidError) {
    return panel('TradePlaidErrorPanel', { errorCode: error.errorCode });
  }
  // Has to come before the table, which would give the same error the panel for a payment method
  // that is gone.
  if (error instanceof InvalidFundingMethodError && ['apple', 'google'].includes(fundingType)) {
    return panel('TradeWalletPayErrorPanel', { variant: fundingType });
  }
  // Also goes before the table: an expired quote whose payment counts as 'deposited' gets the
  // deposit panel instead of the plain one.
  if (findStrayPayment(error) === 'deposited') return panel('TradeDepositQuoteExpiredErrorPanel');
  return panel(PANELS[error.name] ?? 'TradeUnknownErrorPanel');
}
