/**
 * Holds the Spanish texts of the sign-in and second-factor screens, addressing the customer with
 * the informal "tú". Some texts appear twice on purpose of lookup: the screen builds the key from
 * the exact method type, so google_auth_hotp and google_auth_totp each need an entry although the
 * wording is the same. The same goes for webauthn and webauthn_passwordless. A change to the
 * wording of one should be made to its twin as well, or customers with near-identical methods will
 * read different instructions. No text has placeholders, so each can be shown as it stands.
 */
export default {
  'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Escribe tu contraseña.',
  'SIGN_IN.ERRORS.TOO_MANY_REQUESTS':
    'Demasiados intentos. Espera unos minutos y vuelve a intentarlo.',
  'SIGN_IN.ERRORS.UNAVAILABLE':
    'Vorlan no responde. Comprueba tu conexión y vuelve a intentarlo en un momento.',
  'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
    'Tu cuenta aún no está activa. Abre el enlace del correo que te enviamos al registrarte.',
  'SIGN_IN.ERRORS.UNKNOWN': 'No hemos podido iniciar tu sesión. Inténtalo de nuevo.',
  'SIGN_IN.ERRORS.USERNAME_MISSING': 'Escribe tu correo o tu nombre de usuario.',
  'SIGN_IN.ERRORS.WRONG_CODE': 'Ese código no es correcto. Escribe el que se muestra ahora.',
  'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
    'Estos datos no coinciden con ninguna cuenta. Comprueba tu correo y tu contraseña.',
  'SIGN_IN.FORGOT_PASSWORD': '¿Has olvidado tu contraseña?',
  'SIGN_IN.PASSWORD_LABEL': 'Contraseña',
  'SIGN_IN.SUBMIT': 'Iniciar sesión',
  'SIGN_IN.TEXT': 'Inicia sesión para ver tu cartera.',
  'SIGN_IN.TITLE': 'Hola de nuevo',
  'SIGN_IN.USERNAME_LABEL': 'Correo o nombre de usuario',
  'TFA.CODE_LABEL': 'Código',
  'TFA.OTHER_METHOD': 'Usar otro método',
  'TFA.SUBMIT': 'Continuar',
  'TFA.TEXTS.google_auth_hotp': 'Escribe el código de 6 cifras de tu aplicación de autenticación.',
  'TFA.TEXTS.google_auth_totp': 'Escribe el código de 6 cifras de tu aplicación de autenticación.',
  'TFA.TEXTS.masterKey': 'Escribe tu clave maestra.',
  'TFA.TEXTS.password': 'Escribe tu segunda contraseña.',
  'TFA.TEXTS.webauthn':
    'Esta cuenta está protegida con una clave de acceso que esta aplicación aún no puede leer. Usa otro método.',
  'TFA.TEXTS.webauthn_passwordless':
    'Esta cuenta está protegida con una clave de acceso que esta aplicación aún no puede leer. Usa otro método.',
  'TFA.TEXTS.yubikey': 'Toca tu llave de seguridad o escribe su contraseña de un solo uso.',
  'TFA.TITLE': 'Confirma que eres tú',
};
