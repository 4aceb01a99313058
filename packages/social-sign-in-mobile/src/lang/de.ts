export default {
  'ACCOUNT_ALREADY_EXISTS.SIGN_IN': 'Anmelden',
  'ACCOUNT_ALREADY_EXISTS.TEXT':
    'Die E-Mail-Adresse deines {{provider}}-Kontos gehört zu einem Vorlan-Konto. Melde dich dort an.',
  'ACCOUNT_ALREADY_EXISTS.TITLE': 'Du hast schon ein Konto',
};
