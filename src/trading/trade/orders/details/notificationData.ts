/*
 * Turns an order's error code into the title, text and buttons of a notification. Each notice is a
 * function of the same input, and two maps pick one by code, one for recurring orders and one for
 * the rest. The notices do nothing themselves: their buttons carry the input's callbacks.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import type { t as translate } from './texts';

export interface NotificationInput {
  error: string;
  action: Pick<SanitizedScheduledAction, 'type' | 'amount' | 'amountAsset' | 'spendAsset'>;
  assetName: string;
  /**
   * Can be negative, so a notice that shows it has to limit it first.
   */
  daysToNextRun: number;
  formatAmount: (amount: string) => string;
  t: typeof translate;
  onAddBank: () => void;
  onRelink: () => void;
  onEdit: () => void;
  /** Nothing while there is no way to deposit. */
  onDeposit?: () => void;
  onContactSupport?: (subject: string) => void;
}

export interface NotificationData {
  title: string;
  text: string;
  buttonProps: { text: string; onPress: () => void }[];
}

type Notice = (input: NotificationInput) => NotificationData;

const CUSTOM = 'PTL.SCHEDULED.MANAGE.NOTIFICATION_CUSTOM';
const RECURRING = 'PTL.SCHEDULED.MANAGE.NOTIFICATION';

/**
 * The three texts share one key prefix, so a name allowed here needs a title, a text and a button
 * under it. Recurring orders use these same texts where their map points to such a notice.
 */
const notice = (
  { t }: NotificationInput,
  name: 'ACCOUNT_ISSUE' | 'MISSING_PAYMENT_METHOD' | 'REAUTHORIZATION_REQUIRED',
  onPress: () => void,
) => ({
  title: t(`${CUSTOM}.${name}.TITLE`),
  text: t(`${CUSTOM}.${name}.TEXT`),
  buttonProps: [{ text: t(`${CUSTOM}.${name}.BUTTON`), onPress }],
});

const missingMethod: Notice = (input) => notice(input, 'MISSING_PAYMENT_METHOD', input.onEdit);
const lapsedLink: Notice = (input) => notice(input, 'REAUTHORIZATION_REQUIRED', input.onRelink);
const accountIssue: Notice = (input) =>
  notice(input, 'ACCOUNT_ISSUE', () => input.onContactSupport?.(`Recurring ${input.action.type}`));

/** The order can be resumed and cancelled right below. */
const restricted: Notice = ({ t }) => ({
  title: t(`${CUSTOM}.ACCOUNT_RESTRICTED.TITLE`),
  text: t(`${CUSTOM}.ACCOUNT_RESTRICTED.TEXT`),
  buttonProps: [],
});

const notTradable: Notice = ({ t, assetName }) => ({
  title: t(`${CUSTOM}.ASSET_NOT_TRADABLE.TITLE`, { assetName }),
  text: t(`${CUSTOM}.ASSET_NOT_TRADABLE.TEXT`, { assetName }),
  buttonProps: [],
});

/**
 * Without a deposit handler the notice has no button at all, rather than one that does nothing.
 */
const depositButtons = ({ t, onDeposit }: NotificationInput) =>
  onDeposit ? [{ text: t(`${RECURRING}.ADD_FUNDS`), onPress: onDeposit }] : [];

/** What an order of a fixed result costs is known only when it runs. */
const toMissingText = ({ t, action }: NotificationInput, textOfAmount: () => string) =>
  action.amountAsset === 'receive'
    ? t(`${RECURRING}.COVER_NEXT`, { asset: action.spendAsset.asset })
    : textOfAmount();

/**
 * The days are kept from going below zero: 3 stays 3, and -2 becomes 0. The text is passed as a
 * function, so the amount is formatted only if it is used. An order fixed in what it receives
 * names the asset to cover instead.
 */
const skipped: Notice = (input) => ({
  title: input.t(`${RECURRING}.BALANCE_MISSING.TITLE`),
  text: toMissingText(input, () =>
    input.t(`${RECURRING}.BALANCE_MISSING.TEXT`, {
      count: Math.max(0, input.daysToNextRun),
      amount: input.formatAmount(input.action.amount),
    }),
  ),
  buttonProps: depositButtons(input),
});

/**
 * Built like the skipped notice, but its text names no number of days.
 */
const missedTooOften: Notice = (input) => ({
  title: input.t(`${RECURRING}.MISSED.TITLE`),
  text: toMissingText(input, () =>
    input.t(`${RECURRING}.MISSED.TEXT`, { amount: input.formatAmount(input.action.amount) }),
  ),
  buttonProps: depositButtons(input),
});

const securesLoans: Notice = (input) => ({
  title: input.t(`${RECURRING}.SECURES_LOANS.TITLE`),
  text: input.t(`${RECURRING}.SECURES_LOANS.TEXT`),
  buttonProps: depositButtons(input),
});

const bankGone: Notice = ({ t, assetName, onAddBank }) => ({
  title: t(`${RECURRING}.BANK_GONE.TITLE`),
  text: t(`${RECURRING}.BANK_GONE.TEXT`, { assetName }),
  buttonProps: [{ text: t(`${RECURRING}.BANK_GONE.BUTTON`), onPress: onAddBank }],
});

/**
 * The spread comes first so that the title and text below replace those of the missing method.
 * Only its button is kept, which leads to editing.
 */
const declined: Notice = (input) => ({
  ...missingMethod(input),
  title: input.t(`${RECURRING}.DECLINED.TITLE`),
  text: input.t(`${RECURRING}.DECLINED.TEXT`, { assetName: input.assetName }),
});

/**
 * Seven codes share the missing-method notice, since its button to edit the order answers all of
 * them.
 */
const CUSTOM_NOTICES = new Map([
  ['missingPaymentMethod', missingMethod],
  ['bankAccountRemoved', missingMethod],
  ['bankAccountUnsupported', missingMethod],
  ['processorError', missingMethod],
  ['fundingProviderIssue', missingMethod],
  ['refusedByProcessor', missingMethod],
  ['pausedFromMissedPayment', missingMethod],
  ['reauthorizationRequired', lapsedLink],
  ['securesLoans', securesLoans],
  ['accountIssue', accountIssue],
  ['accountRestricted', restricted],
  ['assetNotTradable', notTradable],
]);

/**
 * The same code can read differently here: `pausedFromMissedPayment` speaks of missing funds
 * instead of a payment method, and a removed bank gets a button to add one. `accountIssue` needs
 * no entry, as it is the fallback.
 */
const RECURRING_NOTICES = new Map([
  ['balanceMissing', skipped],
  ['pausedFromMissedPayment', missedTooOften],
  ['securesLoans', securesLoans],
  ['missingPaymentMethod', missingMethod],
  ['bankAccountRemoved', bankGone],
  ['bankAccountUnsupported', bankGone],
  ['processorError', declined],
  ['fundingProviderIssue', declined],
  ['refusedByProcessor', declined],
  ['reauthorizationRequired', lapsedLink],
  ['accountRestricted', restricted],
  ['assetNotTradable', notTradable],
]);

/**
 * A code that isn't in the map gives undefined, and the notification is then not drawn.
 */
export const getNotificationDataCustom = (input: NotificationInput) =>
  CUSTOM_NOTICES.get(input.error)?.(input);

/**
 * A code that isn't in the map gets the account notice, so a recurring order with an error is
 * never left without an explanation.
 */
export const getNotificationDataRecurring = (input: NotificationInput) =>
  (RECURRING_NOTICES.get(input.error) ?? accountIssue)(input);
