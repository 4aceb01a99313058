export default {
  'ACCOUNT_ALREADY_EXISTS.SIGN_IN': 'Iniciar sesión',
  'ACCOUNT_ALREADY_EXISTS.TEXT':
    'El correo de tu cuenta de {{provider}} pertenece a una cuenta de Vorlan. Inicia sesión en ella.',
  'ACCOUNT_ALREADY_EXISTS.TITLE': 'Ya tienes una cuenta',
  'ACCOUNT_CREATION_CONFIRMATION.PRIVATE_EMAIL':
    'Apple te reenvía nuestros correos. Más adelante puedes darnos una dirección propia.',
  'ACCOUNT_CREATION_CONFIRMATION.PROVIDER': 'Tu cuenta de {{provider}}',
  SOCIAL_SIGN_IN_BUTTON_LABEL: 'Continuar con {{provider}}',
  SOCIAL_SIGN_IN_DIVIDER_TEXT: 'O continúa con',
};
