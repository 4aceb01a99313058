export default {
  'ACCOUNT_ALREADY_EXISTS.SIGN_IN': 'Se connecter',
  'ACCOUNT_ALREADY_EXISTS.TEXT':
    'L’adresse e-mail de votre compte {{provider}} appartient à un compte Vorlan. Connectez-vous à celui-ci.',
  'ACCOUNT_ALREADY_EXISTS.TITLE': 'Vous avez déjà un compte',
  'ACCOUNT_CREATION_CONFIRMATION.PRIVATE_EMAIL':
    'Apple vous transmet nos e-mails. Vous pourrez nous donner votre propre adresse plus tard.',
  'ACCOUNT_CREATION_CONFIRMATION.PROVIDER': 'Votre compte {{provider}}',
  SOCIAL_SIGN_IN_BUTTON_LABEL: 'Continuer avec {{provider}}',
  SOCIAL_SIGN_IN_DIVIDER_TEXT: 'Ou continuer avec',
};
