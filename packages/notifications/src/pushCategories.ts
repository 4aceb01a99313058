export type NotificationContext = 'Trading' | 'Funding' | 'General' | 'Account&Security';

const CONTEXTS = new Map<unknown, NotificationContext>([
  ['custom-orders', 'Trading'],
  ['order-filled', 'Trading'],
  ['price-alerts', 'Trading'],
  ['recurring-orders', 'Trading'],
  ['triggered-orders', 'Trading'],
  ['volatility-alerts', 'Trading'],
  ['funding-deposit-credited', 'Funding'],
  ['funding-deposit-held', 'Funding'],
  ['funding-deposit-to-expired-address', 'Funding'],
  ['funding-withdrawal-debited', 'Funding'],
  ['security', 'Account&Security'],
]);

export const getNotificationContext = (category: unknown): NotificationContext =>
  CONTEXTS.get(category) ?? 'General';

/** Only the first hyphen becomes a blank: "Funding deposit-credited". */
export function getPushNotificationCategory(category: unknown): string {
  if (typeof category !== 'string' || !category) return 'General';
  return (category.charAt(0).toUpperCase() + category.slice(1).toLowerCase()).replace('-', ' ');
}
