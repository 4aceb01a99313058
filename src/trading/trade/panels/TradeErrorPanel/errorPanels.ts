/*
 * Maps the name of each error panel to a function that builds its title, body and buttons from the
 * route's parameters. Small builders make the shared buttons, and panel turns a topic into its two
 * text keys. The result holds keys and action names only; ErrorPanelScreen translates the first
 * and carries out the second.
 */
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { type errorTexts, hasText } from './texts';

type Key = TextKey<typeof errorTexts>;

export interface PanelButton {
  key: string;
  emphasis: 'medium' | 'high';
  text: Key;
  /**
   * The object form carries the article to open; the strings need no further data.
   */
  action: 'back' | 'paymentMethods' | 'support' | 'walletSetup' | { article: string };
}

interface PanelContent {
  title: Key;
  body: Key;
  buttons: PanelButton[];
}

export type ErrorPanelParams = { errorCode?: string; variant?: string };

/**
 * Also a template: some entries spread it and override its key, text or emphasis.
 */
const goBack: PanelButton = {
  key: 'go_back_button',
  emphasis: 'high',
  text: 'PTL.ALERTS.FAILED_TRANSACTION_FETCH.BUTTON',
  action: 'back',
};

const learnMore = (article: string): PanelButton => ({
  key: 'learn_more_button',
  emphasis: 'medium',
  text: 'COMMON.LEARN_MORE',
  action: { article },
});

const payOtherwise = (text: Key): PanelButton => ({
  key: 'select_another_payment_method_button',
  emphasis: 'high',
  text,
  action: 'paymentMethods',
});

/**
 * Takes what stands before '.BODY': 'PTL.ALERTS.FAILED.BODY' gives 'PTL.ALERTS.FAILED', and a key
 * without that ending drops out. A topic that lacks a title then fails to compile in panel.
 */
type Topic<Text = Key> = Text extends `${infer Name}.BODY` ? Name : never;

const panel = (topic: Topic, ...buttons: PanelButton[]): PanelContent => ({
  title: `${topic}.TITLE`,
  body: `${topic}.BODY`,
  buttons,
});

export const ERROR_PANELS = {
  TradeUnknownErrorPanel: () =>
    panel(
      'PTL.ALERTS.FAILED',
      {
        key: 'open_support_button',
        emphasis: 'medium',
        text: 'COMMON.CONTACT_SUPPORT',
        action: 'support',
      },
      goBack,
    ),
  // The code 'INSUFFICIENT_FUNDS' finds its own text, while an unknown or missing code falls back
  // to the generic one. The body follows the spread so that it replaces the one from panel.
  TradePlaidErrorPanel({ errorCode }) {
    const body = `API_ERROR.PTL.PLAID.${errorCode}`;
    return {
      ...panel('PTL.ALERTS.FAILED', { ...goBack, key: 'ok_button', emphasis: 'medium' }),
      body: hasText(body) ? body : 'API_ERROR.PTL.PLAID.GENERIC',
    };
  },
  // After this panel and the next, ErrorPanelScreen switches the payment method to the balance.
  TradeDepositQuoteExpiredErrorPanel: () => panel('PTL.ALERTS.DEPOSIT.QUOTE_EXPIRED', goBack),
  TradeUnclearPaymentErrorPanel: () => panel('PTL.ALERTS.UNCLEAR_PAYMENT', goBack),
  TradeQuoteExpiredErrorPanel: () =>
    panel('PTL.ALERTS.QUOTE_EXPIRED', {
      ...goBack,
      key: 'start_new_transaction_button',
      text: 'PTL.ALERTS.QUOTE_EXPIRED.BUTTON',
    }),
  TradeFailedTransactionFetchErrorPanel: () => panel('PTL.ALERTS.FAILED_TRANSACTION_FETCH', goBack),
  TradeCanadianAcquisitionLimitsErrorPanel: () =>
    panel('CANADA_REGULATORY.CAL_LIMIT_EXCEEDED', learnMore('15568473780628'), goBack),
  TradeInsufficientFundsErrorPanel: () => panel('PTL.ALERTS.INSUFFICIENT_FUNDS', goBack),
  TradeInsufficientMarginErrorPanel: () => panel('PTL.ALERTS.INSUFFICIENT_MARGIN', goBack),
  TradeUserLockedErrorPanel: () =>
    panel('PTL.ALERTS.USER_LOCKED', {
      key: 'contact_support_button',
      emphasis: 'high',
      text: 'PTL.ALERTS.USER_LOCKED.BUTTON',
      action: 'support',
    }),
  TradePatternDayTradingProtectionErrorPanel: () =>
    panel('PTL.ALERTS.PATTERN_DAY_TRADING_DETECTED', learnMore('what-is-the-pdt-rule'), goBack),
  TradePotentialWashTradeErrorPanel: () => panel('PTL.ALERTS.POTENTIAL_WASH_TRADE', goBack),
  // Only 'google' picks the Google texts; another variant, or none, gets Apple's.
  TradeWalletPayErrorPanel: ({ variant }) =>
    panel(
      `PTL.ALERTS.WALLET_PAY.${variant === 'google' ? 'GOOGLE' : 'APPLE'}`,
      {
        key: 'open_settings_button',
        emphasis: 'medium',
        text: 'PTL.ALERTS.WALLET_PAY.OPEN_SETTINGS',
        action: 'walletSetup',
      },
      goBack,
    ),
  TradeDeclinesExceededErrorPanel: () =>
    panel('PTL.ALERTS.DECLINES_EXCEEDED', payOtherwise('PTL.ALERTS.DECLINES_EXCEEDED.BUTTON')),
  TradeDepositsExceededErrorPanel: () =>
    panel('PTL.ALERTS.DEPOSITS_EXCEEDED', payOtherwise('PTL.ALERTS.DEPOSITS_EXCEEDED.BUTTON')),
  // Shares its button text with the panel above, so rewording that changes both.
  TradePaymentMethodGoneErrorPanel: () =>
    panel('PTL.ALERTS.METHOD_GONE', payOtherwise('PTL.ALERTS.DEPOSITS_EXCEEDED.BUTTON')),
} satisfies Record<string, (params: ErrorPanelParams) => PanelContent>;

/**
 * A union of the exact names, because satisfies checks the entries without widening the keys to
 * string.
 */
export type ErrorPanelName = keyof typeof ERROR_PANELS;
