export default {
  'ACCOUNT_ALREADY_EXISTS.SIGN_IN': 'Se connecter',
  'ACCOUNT_ALREADY_EXISTS.TEXT':
    'L’adresse e-mail de votre compte {{provider}} appartient à un compte Vorlan. Connectez-vous à celui-ci.',
  'ACCOUNT_ALREADY_EXISTS.TITLE': 'Vous avez déjà un compte',
};
