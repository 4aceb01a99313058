export default {
  'ACCOUNT_ALREADY_EXISTS.SIGN_IN': 'Iniciar sesión',
  'ACCOUNT_ALREADY_EXISTS.TEXT':
    'El correo de tu cuenta de {{provider}} pertenece a una cuenta de Vorlan. Inicia sesión en ella.',
  'ACCOUNT_ALREADY_EXISTS.TITLE': 'Ya tienes una cuenta',
};
