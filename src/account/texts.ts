/*
 * Defines the account area's English texts and exports a translation hook bound to them. Titles of
 * orders, documents, security and the like are here too, because the rows of AccountScreen show
 * them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The keys are what components pass to t, and {{version}} is replaced by the value given under
 * that name.
 */
export const accountTexts = defineTexts({
  'ACCOUNT.APPEARANCE': 'Appearance',
  'ACCOUNT.APPEARANCE.dark': 'Dark',
  'ACCOUNT.APPEARANCE.light': 'Light',
  'ACCOUNT.APPEARANCE.system': 'System',
  'ACCOUNT.CLOSE': 'Close account',
  'ACCOUNT.SIGN_OUT': 'Sign out',
  'ACCOUNT.TITLE': 'Account',
  'ACCOUNT.VERSION': 'Version {{version}}',
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Only part of the app speaks Pirate. Legal texts stay in plain English, and those are the ones that count.',
  'LANGUAGE_DISCLAIMER.CTA': 'Got it',
  'LANGUAGE_DISCLAIMER.TITLE': 'About this language',
  'NOTIFICATIONS.PRICE_ALERTS.TITLE': 'Price alerts',
  'NOTIFICATIONS_THREADED.TITLE': 'Notifications',
  'DOCUMENTS.TITLE': 'Documents',
  'FUNDING.HEADING': 'Payment methods',
  'SECURITY_SETTINGS.TITLE': 'Security',
  'ORDERS.TITLE': 'Orders',
  'PREFERENCES.ITEMS.LANGUAGE': 'Language',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Number format',
  'SWITCH_ACCOUNTS.TITLE': 'Switch account',
});

export const { useTranslation } = accountTexts;
