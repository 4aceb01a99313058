/**
 * French texts for the account area, under the same keys as in texts.ts. Word order around
 * {{version}} may change, but the placeholder itself must keep its name.
 */
export default {
  'ACCOUNT.APPEARANCE': 'Apparence',
  'ACCOUNT.APPEARANCE.dark': 'Sombre',
  'ACCOUNT.APPEARANCE.light': 'Clair',
  'ACCOUNT.APPEARANCE.system': 'Système',
  'ACCOUNT.SIGN_OUT': 'Se déconnecter',
  'ACCOUNT.TITLE': 'Compte',
  'ACCOUNT.VERSION': 'Version {{version}}',
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Seule une partie de l’application parle pirate. Les textes juridiques restent en anglais et font foi.',
  'LANGUAGE_DISCLAIMER.CTA': 'Compris',
  'LANGUAGE_DISCLAIMER.TITLE': 'À propos de cette langue',
  'PREFERENCES.ITEMS.LANGUAGE': 'Langue',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Format des nombres',
};
