/**
 * Describes a push category by context, icon and tone, and turns its name into a label. The lookup
 * falls back to the general description, while the label is built from the text alone, so an
 * unknown category still gets a label of its own.
 */
export type NotificationContext = 'Trading' | 'Funding' | 'General' | 'Account&Security';

interface PushCategory {
  context: NotificationContext;
  /** By name, so that the app's start draws nothing for it. */
  icon: 'Bell' | 'Deposit' | 'Globe' | 'ShieldTickFilled' | 'Vorlan' | 'Warning' | 'Withdraw';
  tone: 'neutral' | 'primary' | 'warning' | 'negative';
}

const GENERAL: PushCategory = { context: 'General', icon: 'Bell', tone: 'neutral' };
/**
 * Keeps the bell and the neutral tone of GENERAL.
 */
const TRADING: PushCategory = { ...GENERAL, context: 'Trading' };
const DEPOSIT: PushCategory = { context: 'Funding', icon: 'Deposit', tone: 'primary' };

/**
 * A Map accepts keys of unknown type and finds no inherited names. Keys must match exactly:
 * 'REWARDS' misses and counts as general, though its label is still "Rewards".
 */
const CATEGORIES = new Map<unknown, PushCategory>([
  ['custom-orders', TRADING],
  ['order-filled', TRADING],
  ['price-alerts', TRADING],
  ['recurring-orders', TRADING],
  ['triggered-orders', TRADING],
  ['volatility-alerts', { context: 'Trading', icon: 'Warning', tone: 'warning' }],
  ['funding-deposit-credited', DEPOSIT],
  ['funding-deposit-held', DEPOSIT],
  ['funding-deposit-to-expired-address', DEPOSIT],
  ['funding-withdrawal-debited', { context: 'Funding', icon: 'Withdraw', tone: 'primary' }],
  ['security', { context: 'Account&Security', icon: 'ShieldTickFilled', tone: 'negative' }],
  ['qard-security', { context: 'General', icon: 'ShieldTickFilled', tone: 'negative' }],
  ['rewards', { context: 'General', icon: 'Vorlan', tone: 'primary' }],
  ['new-asset-listing-alerts', { context: 'General', icon: 'Globe', tone: 'primary' }],
]);

export const describeCategory = (category: unknown): PushCategory =>
  CATEGORIES.get(category) ?? GENERAL;

export const getNotificationContext = (category: unknown): NotificationContext =>
  describeCategory(category).context;

/** Only the first hyphen becomes a blank: "Funding deposit-credited". */
export function getPushNotificationCategory(category: unknown): string {
  // Covers data without a usable category: a number, undefined or an empty string.
  if (typeof category !== 'string' || !category) return 'General';
  // 'funding-deposit-held' becomes 'Funding-deposit-held', then 'Funding deposit-held', since
  // replace with a string pattern changes the first match alone.
  return (category.charAt(0).toUpperCase() + category.slice(1).toLowerCase()).replace('-', ' ');
}
