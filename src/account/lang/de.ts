/**
 * German texts for the account area, under the same keys as in texts.ts. Placeholders such as
 * {{version}} are filled in by name, so they must stay untranslated.
 */
export default {
  'ACCOUNT.APPEARANCE': 'Darstellung',
  'ACCOUNT.APPEARANCE.dark': 'Dunkel',
  'ACCOUNT.APPEARANCE.light': 'Hell',
  'ACCOUNT.APPEARANCE.system': 'System',
  'ACCOUNT.SIGN_OUT': 'Abmelden',
  'ACCOUNT.TITLE': 'Konto',
  'ACCOUNT.VERSION': 'Version {{version}}',
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Nur ein Teil der App spricht Piratisch. Rechtliche Texte bleiben auf Englisch, und nur sie gelten.',
  'LANGUAGE_DISCLAIMER.CTA': 'Verstanden',
  'LANGUAGE_DISCLAIMER.TITLE': 'Zu dieser Sprache',
  'PREFERENCES.ITEMS.LANGUAGE': 'Sprache',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Zahlenformat',
};
