/*
 * Defines the English texts of the package and the ways to read them. Components use
 * `useTranslation`, code outside rendering uses `t`, and `hasText` tells whether a key that was
 * put together at runtime exists.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Several keys are never written out where they are used: `EMPTY` and `ERROR` get `.TITLE` and
 * `.SUBTITLE` appended, `DELETE` and `CLEAR_ALL` get `.TITLE`, and `SCOPE.` is followed by a
 * thread's scope. A search for the whole key finds no use of these, so check the templates before
 * renaming or removing one. A scope without an entry here is no error: `getThreadTitle` then falls
 * back to the newest notification's title.
 */
export const { t, useTranslation, hasText } = defineTexts({
  'NOTIFICATION_CENTER.CONTENT_CARD.SHARED_TODAY': 'Today',
  'NOTIFICATION_CENTER.CONTENT_CARD.DISMISS': 'Dismiss “{{title}}”',
  'NOTIFICATIONS_THREADED.TITLE': 'Notifications',
  'NOTIFICATIONS_THREADED.SETTINGS': 'Notification settings',
  'NOTIFICATIONS_THREADED.CRITICAL': 'Important',
  'NOTIFICATIONS_THREADED.TODAY': 'Today',
  'NOTIFICATIONS_THREADED.YESTERDAY': 'Yesterday',
  'NOTIFICATIONS_THREADED.UNREAD': '{{count}} unread',
  'NOTIFICATIONS_THREADED.ALL_READ': 'You’re all caught up',
  'NOTIFICATIONS_THREADED.EMPTY.TITLE': 'Nothing new',
  'NOTIFICATIONS_THREADED.EMPTY.SUBTITLE':
    'News of your orders, alerts and account will show up here',
  'NOTIFICATIONS_THREADED.ERROR.TITLE': 'We couldn’t load your notifications',
  'NOTIFICATIONS_THREADED.ERROR.SUBTITLE': 'Tap to try again',
  'NOTIFICATIONS_THREADED.CLEAR_ALL': 'Clear all',
  'NOTIFICATIONS_THREADED.CLEAR_ALL.TITLE': 'Clear all notifications?',
  'NOTIFICATIONS_THREADED.DELETE': 'Delete',
  'NOTIFICATIONS_THREADED.DELETE.TITLE': 'Delete these notifications?',
  'NOTIFICATIONS_THREADED.DELETE.BODY':
    'This can’t be undone. Your transactions stay in your history.',
  'NOTIFICATIONS_THREADED.DELETE.FAILED': 'We couldn’t delete them. Please try again.',
  'NOTIFICATIONS_THREADED.A11Y.LOADING': 'Loading notifications',
  'NOTIFICATIONS_THREADED.A11Y.RETRY_HINT': 'Loads your notifications again',
  'NOTIFICATIONS_THREADED.SCOPE.custom-orders': 'Custom orders',
  'NOTIFICATIONS_THREADED.SCOPE.funding-deposit-credited': 'Deposits',
  'NOTIFICATIONS_THREADED.SCOPE.funding-deposit-held': 'Deposits on hold',
  'NOTIFICATIONS_THREADED.SCOPE.funding-deposit-to-expired-address': 'Expired addresses',
  'NOTIFICATIONS_THREADED.SCOPE.funding-withdrawal-debited': 'Withdrawals',
  'NOTIFICATIONS_THREADED.SCOPE.global': 'From {{APP_TITLE}}',
  'NOTIFICATIONS_THREADED.SCOPE.new-asset-listing-alerts': 'New assets',
  'NOTIFICATIONS_THREADED.SCOPE.order-filled': 'Orders',
  'NOTIFICATIONS_THREADED.SCOPE.price-alerts': 'Price alerts',
  'NOTIFICATIONS_THREADED.SCOPE.qard-security': 'Card security',
  'NOTIFICATIONS_THREADED.SCOPE.recurring-orders': 'Recurring orders',
  'NOTIFICATIONS_THREADED.SCOPE.rewards': 'Rewards',
  'NOTIFICATIONS_THREADED.SCOPE.security': 'Security',
  'NOTIFICATIONS_THREADED.SCOPE.triggered-orders': 'Triggered orders',
  'NOTIFICATIONS_THREADED.SCOPE.volatility-alerts': 'Big price moves',
});

/**
 * Lets helpers that are not hooks, such as `formatDateSeparator`, take the translator as an
 * argument.
 */
export type Translate = typeof t;
