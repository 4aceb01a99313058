/*
 * Defines the English texts of the notification centre and its settings, and with them the two
 * ways to read one. Components call useTranslation, while code outside rendering, such as the
 * toasts in usePushSwitch, uses t directly.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The files in lang repeat these keys word for word, so renaming one here means renaming it there
 * too. A changed meaning needs new wording in each language, as with the key ending in
 * COMING_SOON.
 */
export const { t, useTranslation } = defineTexts({
  'NOTIFICATIONS.TABS.inbox': 'Inbox',
  'NOTIFICATIONS.TABS.alerts': 'Alerts',
  'NOTIFICATIONS.RETRY': 'Try again',
  'NOTIFICATIONS.ERROR.TITLE': 'We couldn’t load your notifications',
  'NOTIFICATIONS.ERROR.SUBTITLE': 'Check your connection and try again.',
  'NOTIFICATIONS.EMPTY.TITLE': 'No notifications',
  'NOTIFICATIONS.EMPTY.SUBTITLE': 'News of your orders, alerts and account will show up here.',
  'NOTIFICATIONS.NO_ALERTS.TITLE': 'No price alerts',
  'NOTIFICATIONS.NO_ALERTS.SUBTITLE': 'Pick a price, and we’ll tell you when it’s reached.',
  'NOTIFICATIONS_SETTINGS.HEADING': 'Notification settings',
  'NOTIFICATIONS_SETTINGS.PUSH': 'Push notifications',
  'NOTIFICATIONS_SETTINGS.PUSH.UNAVAILABLE':
    'Push notifications need the phone app. Here you’ll find them under the bell.',
  'NOTIFICATIONS_SETTINGS.PUSH.FAILED': 'We couldn’t change that. Try your device’s settings.',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.HEADING': 'Price alerts',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.VOLATILITY': 'Big price moves',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_HEADING': 'Your own alerts',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_DESCRIPTION':
    'You’ll always find them under the bell',
  // The alerts exist; what is still to come is a switch of their own.
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.COMING_SOON': 'Included',
});
