export default {
  'ACCOUNT_ALREADY_EXISTS.SIGN_IN': 'Anmelden',
  'ACCOUNT_ALREADY_EXISTS.TEXT':
    'Die E-Mail-Adresse deines {{provider}}-Kontos gehört zu einem Vorlan-Konto. Melde dich dort an.',
  'ACCOUNT_ALREADY_EXISTS.TITLE': 'Du hast schon ein Konto',
  'ACCOUNT_CREATION_CONFIRMATION.PRIVATE_EMAIL':
    'Apple leitet unsere E-Mails an dich weiter. Du kannst uns später eine eigene Adresse geben.',
  'ACCOUNT_CREATION_CONFIRMATION.PROVIDER': 'Dein {{provider}}-Konto',
  SOCIAL_SIGN_IN_BUTTON_LABEL: 'Weiter mit {{provider}}',
  SOCIAL_SIGN_IN_DIVIDER_TEXT: 'Oder weiter mit',
};
