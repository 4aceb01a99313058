/**
 * Holds the Spanish texts of the sign-in feature, key for key alongside the German table, so a key
 * added or renamed here needs the same change there. Some wording carries a rule. The texts after
 * a reset or username request say "if this address has an account", and so do not reveal whether
 * it has one. The wrong-credentials text likewise leaves open which of the two entries failed. The
 * invalid-link text has to fit a link that is expired, used or could not be checked. In the
 * disclaimer, tags `<0>` to `<2>` may move within the sentence but must keep their numbers.
 */
export default {
  'SESSION_BLOCKED.CONTACT_SUPPORT_BUTTON_TEXT': 'Contactar con soporte',
  'SESSION_BLOCKED.HEADING': 'Hemos bloqueado tu cuenta',
  'SESSION_BLOCKED.TEXT':
    'Para protegerla, nadie puede iniciar sesión por ahora. Nuestro equipo de soporte te ayudará a recuperar el acceso.',
  'SESSION_BLOCKED.TITLE': 'Acceso bloqueado',
  'SESSION_ENDED.BODY': 'Inicia sesión de nuevo para ver tu cuenta.',
  'SESSION_ENDED.TITLE': 'Tu sesión ha finalizado',
  'SIGN_IN.CHECK_EMAIL.BUTTON_TEXT': 'Abrir la app de correo',
  'SIGN_IN.CHECK_EMAIL.NOTIFICATION':
    '¿No ha llegado nada tras unos minutos? Mira en la carpeta de spam.',
  'SIGN_IN.CHECK_EMAIL.SUBTITLE':
    'Si esta dirección tiene una cuenta, le hemos enviado un enlace para elegir una contraseña nueva.',
  'SIGN_IN.CHECK_EMAIL.TITLE': 'Revisa tu correo',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.BUTTON_TEXT': 'Pedir otro enlace',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.SUBTITLE':
    'Ha caducado, ya se usó o no hemos podido comprobarlo ahora. Si acabas de elegir con él una contraseña nueva, inicia sesión con ella.',
  'SIGN_IN.CREATE_NEW_PASSWORD_INVALID_LINK.TITLE': 'Este enlace no ha funcionado',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.BUTTON_TEXT': 'Iniciar sesión',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.SUBTITLE':
    'Usa la nueva a partir de ahora, en todos tus dispositivos.',
  'SIGN_IN.CREATE_NEW_PASSWORD_SUCCESS.TITLE': 'Tu contraseña ha cambiado',
  'SIGN_IN.ENTER_ACTIVATION_CODE': 'Escribe el código',
  'SIGN_IN.ERRORS.PASSWORD_MISSING': 'Escribe tu contraseña.',
  'SIGN_IN.ERRORS.TOO_MANY_REQUESTS':
    'Demasiados intentos. Espera unos minutos e inténtalo de nuevo.',
  'SIGN_IN.ERRORS.UNAVAILABLE':
    'Vorlan no responde. Revisa tu conexión e inténtalo de nuevo en un momento.',
  'SIGN_IN.ERRORS.CLOSED_ACCOUNT':
    'Esta cuenta se ha cerrado. Contacta con soporte si necesitas sus registros.',
  'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT':
    'Tu cuenta aún no está activa. Abre el enlace del correo que te enviamos al registrarte.',
  'SIGN_IN.ERRORS.UNKNOWN': 'No hemos podido iniciar tu sesión. Inténtalo de nuevo.',
  'SIGN_IN.ERRORS.USERNAME_MISSING': 'Escribe tu correo o tu nombre de usuario.',
  'SIGN_IN.ERRORS.WRONG_CREDENTIALS':
    'Estos datos no coinciden con ninguna cuenta. Comprueba tu correo y tu contraseña.',
  'SIGN_IN.FINRA_DISCLAIMER':
    'Las acciones las ofrece un miembro de <0>FINRA</0> y <1>SIPC</1>. Los criptoactivos no tienen la protección de SIPC. <2>Lee los avisos legales</2>.',
  'SIGN_IN.FORGOT_PASSWORD': '¿Has olvidado tu contraseña?',
  'SIGN_IN.FORGOT_USERNAME': '¿Has olvidado tu nombre de usuario?',
  'SIGN_IN.PASSWORD_LABEL': 'Contraseña',
  'SIGN_IN.RESET_PASSWORD_FLOW.API_ERROR_TEXT':
    'No hemos podido enviar el correo. Revisa tu conexión e inténtalo de nuevo.',
  'SIGN_IN.RESET_PASSWORD_FLOW.BUTTON_TEXT': 'Enviar enlace',
  'SIGN_IN.RESET_PASSWORD_FLOW.CONTACT_SUPPORT': 'Contactar con soporte',
  'SIGN_IN.RESET_PASSWORD_FLOW.EMAIL_LABEL': 'Correo electrónico',
  'SIGN_IN.RESET_PASSWORD_FLOW.FORGOT_EMAIL': '¿Has olvidado tu correo?',
  'SIGN_IN.RESET_PASSWORD_FLOW.INVALID_EMAIL_TEXT':
    'Escribe una dirección como nombre@example.com.',
  'SIGN_IN.RESET_PASSWORD_FLOW.TEXT': 'Escribe el correo de tu cuenta y te enviaremos un enlace.',
  'SIGN_IN.RESET_PASSWORD_FLOW.TITLE': 'Restablece tu contraseña',
  'SIGN_IN.RESET_PASSWORD_FLOW.TOO_MANY_REQUESTS_TEXT':
    'Demasiadas solicitudes. Espera unos minutos e inténtalo de nuevo.',
  'SIGN_IN.SAVED_ACCOUNTS': 'Cuentas guardadas',
  'SIGN_IN.SUBMIT': 'Iniciar sesión',
  'SIGN_IN.TEXT': 'Inicia sesión para ver tu cartera.',
  'SIGN_IN.TITLE': 'Hola de nuevo',
  'SIGN_IN.USERNAME_LABEL': 'Correo o nombre de usuario',
  'SIGN_IN_FORGOT_USERNAME.API_ERROR_TEXT':
    'No hemos podido enviar el correo. Revisa tu conexión e inténtalo de nuevo.',
  'SIGN_IN_FORGOT_USERNAME.EMAIL_LABEL': 'Correo electrónico',
  'SIGN_IN_FORGOT_USERNAME.FORGOT_EMAIL_TEXT': '¿Has olvidado tu correo? Contacta con soporte',
  'SIGN_IN_FORGOT_USERNAME.INVALID_EMAIL_TEXT': 'Escribe una dirección como nombre@example.com.',
  'SIGN_IN_FORGOT_USERNAME.SEND_EMAIL_BUTTON_TEXT': 'Enviar correo',
  'SIGN_IN_FORGOT_USERNAME.TEXT':
    'Escribe el correo de tu cuenta y te enviaremos allí tu nombre de usuario.',
  'SIGN_IN_FORGOT_USERNAME.TITLE': 'Recupera tu nombre de usuario',
  'SIGN_IN_FORGOT_USERNAME.TOO_MANY_REQUESTS_TEXT':
    'Demasiadas solicitudes. Espera unos minutos e inténtalo de nuevo.',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.OPEN_EMAIL_APP_BUTTON_TEXT': 'Abrir la app de correo',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.TEXT':
    'Si esta dirección tiene una cuenta, le hemos enviado tu nombre de usuario.',
  'SIGN_IN_FORGOT_USERNAME_SUCCESS.TITLE': 'Revisa tu correo',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.CONTINUE_BUTTON_TEXT': 'Continuar',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.TEXT':
    'Al iniciar sesión aquí, las demás apps de Vorlan de este teléfono pueden usar la misma sesión.',
  'SIGN_IN_SHARED_SESSION_AVAILABLE.TITLE': 'Un solo acceso para todas las apps de Vorlan',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.BODY':
    'Las apps de Vorlan de este teléfono comparten la sesión, así que se cerrará en todas.',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.SIGN_OUT_BTN': 'Cerrar sesión',
  'SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.TITLE': '¿Cerrar sesión en todas las apps de Vorlan?',
  'SIGN_OUT_SHEET.BODY': 'Para ver tu cuenta, tendrás que iniciar sesión de nuevo.',
  'SIGN_OUT_SHEET.CONFIRM': 'Cerrar sesión',
  'SIGN_OUT_SHEET.TITLE': '¿Cerrar sesión?',
  'SIGN_OUT_UNHEARD.TEXT':
    'Has cerrado la sesión en este dispositivo, pero Vorlan no ha respondido. Tu sesión terminará pronto automáticamente.',
  'SIGN_OUT_UNHEARD.TITLE': 'Puede que tu sesión siga abierta en otros dispositivos',
  'VERIFY_DEVICE_LINK_EXPIRED.BACK_TO_SIGN_IN_BUTTON_TEXT': 'Volver al inicio de sesión',
  'VERIFY_DEVICE_LINK_EXPIRED.TEXT':
    'Este dispositivo no se aprobó a tiempo. Vuelve a iniciar sesión y te enviaremos otro enlace.',
  'VERIFY_DEVICE_LINK_EXPIRED.TITLE': 'El enlace ha caducado',
  'START.CREATE_ACCOUNT': 'Crear una cuenta',
  'START.GET_STARTED': 'Empezar',
};
