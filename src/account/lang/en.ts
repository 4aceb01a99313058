/**
 * English texts for the account area, among them the question put before signing out.
 * SignOutButton looks up the four ACCOUNT.SIGN_OUT keys by their exact names, so a renamed key has
 * to change there as well.
 */
export default {
  'ACCOUNT.APPEARANCE': 'Appearance',
  'ACCOUNT.APPEARANCE.dark': 'Dark',
  'ACCOUNT.APPEARANCE.light': 'Light',
  'ACCOUNT.APPEARANCE.system': 'System',
  'ACCOUNT.SIGN_OUT.ACTION': 'Sign out',
  'ACCOUNT.SIGN_OUT.BODY':
    'Your account and your holdings stay as they are. You’ll need to sign in again to see them on this device.',
  'ACCOUNT.SIGN_OUT.CANCEL': 'Stay signed in',
  'ACCOUNT.SIGN_OUT.TITLE': 'Sign out of Vorlan?',
  'ACCOUNT.TITLE': 'Account',
  'ACCOUNT.VERSION': 'Version {{version}}',
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Only part of the app speaks Pirate. Legal texts stay in plain English, and those are the ones that count.',
  'LANGUAGE_DISCLAIMER.CTA': 'Got it',
  'LANGUAGE_DISCLAIMER.TITLE': 'About this language',
  'PREFERENCES.ITEMS.LANGUAGE': 'Language',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Number format',
};
