/*
 * Holds the wording of the price alert feature by key and gives out two ways to read it.
 * Components use the hook, while the plain function serves code that runs outside a component,
 * such as the toasts and the sheet for a single alert.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Some keys are put together at run time: the toasts append CREATED, UPDATED or DELETED, or SAVE,
 * LIMIT or DELETE after ERROR, so a key renamed here has to change there too. The CONDITION keys
 * end in the two alert predicates; with le and a price of $144.00 the text reads "Falls to
 * $144.00". The tests find elements by these words, so a new wording needs the same change in
 * them.
 */
export const { t, useTranslation } = defineTexts({
  'NOTIFICATIONS.NO_ALERTS.TITLE': 'No price alerts',
  'NOTIFICATIONS.NO_ALERTS.SUBTITLE': 'Pick a price, and we’ll tell you when it’s reached.',
  'NOTIFICATIONS.PRICE_ALERTS.TITLE': 'Price alerts',
  'NOTIFICATIONS.PRICE_ALERTS.ASSET_TITLE': '{{name}} alert',
  'NOTIFICATIONS.PRICE_ALERTS.CURRENT_PRICE': 'Price now',
  'NOTIFICATIONS.PRICE_ALERTS.CHOOSE': 'Tell me when it reaches',
  'NOTIFICATIONS.PRICE_ALERTS.CHOSEN': 'The price you chose',
  'NOTIFICATIONS.PRICE_ALERTS.OTHERS': 'Or another price',
  'NOTIFICATIONS.PRICE_ALERTS.SET_TARGET_PRICE': 'Choose your own price',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.ge': 'Rises to {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.le': 'Falls to {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.NEW': 'New alert',
  'NOTIFICATIONS.PRICE_ALERTS.EDIT': 'Change the price',
  'NOTIFICATIONS.PRICE_ALERTS.DELETE': 'Delete alert',
  'NOTIFICATIONS.PRICE_ALERTS.CREATED': 'Your alert is set',
  'NOTIFICATIONS.PRICE_ALERTS.UPDATED': 'Your alert is changed',
  'NOTIFICATIONS.PRICE_ALERTS.DELETED': 'Alert deleted',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIST': 'We couldn’t load your alerts',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.SAVE': 'We couldn’t save your alert. Please try again.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIMIT': 'You have as many alerts as you can. Delete one first.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.DELETE': 'We couldn’t delete your alert. Please try again.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.TITLE': 'Hear of it at once',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.BODY':
    'Your alert is set. With notifications on, it reaches you even while the app is closed.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.ALLOW': 'Turn on notifications',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_TITLE': 'Notifications are off',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_BODY':
    'Your alerts still work, but you’ll only see them in the app.',
  'SMART_LIST.PRICE_ALERT.TITLE': 'Let us watch the price',
  'SMART_LIST.PRICE_ALERT.BODY':
    'Pick a coin and a price. We’ll tell you when it gets there, day or night.',
  'SMART_LIST.PRICE_ALERT_CTA': 'Choose a coin',
});
