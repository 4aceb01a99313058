export default {
  'ACCOUNT.APPEARANCE': 'Apparence',
  'ACCOUNT.APPEARANCE.dark': 'Sombre',
  'ACCOUNT.APPEARANCE.light': 'Clair',
  'ACCOUNT.APPEARANCE.system': 'Système',
  'ACCOUNT.SIGN_OUT.ACTION': 'Se déconnecter',
  'ACCOUNT.SIGN_OUT.BODY':
    'Votre compte et vos avoirs restent inchangés. Vous devrez vous reconnecter pour les voir sur cet appareil.',
  'ACCOUNT.SIGN_OUT.CANCEL': 'Rester connecté',
  'ACCOUNT.SIGN_OUT.TITLE': 'Se déconnecter de Vorlan ?',
  'ACCOUNT.TITLE': 'Compte',
  'ACCOUNT.VERSION': 'Version {{version}}',
  'LANGUAGE_DISCLAIMER.BODY.EN-XPIRATE':
    'Seule une partie de l’application parle pirate. Les textes juridiques restent en anglais et font foi.',
  'LANGUAGE_DISCLAIMER.CTA': 'Compris',
  'LANGUAGE_DISCLAIMER.TITLE': 'À propos de cette langue',
  'PREFERENCES.ITEMS.LANGUAGE': 'Langue',
  'PREFERENCES.ITEMS.NUMBER_FORMAT': 'Format des nombres',
};
