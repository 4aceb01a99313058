export default {
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.LATER': 'Primero echar un vistazo',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.NEXT': 'Verificar mi identidad',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TEXT':
    'Antes de que deposites u operes, tenemos que saber quién eres. Lleva unos minutos.',
  'ONBOARDING.ACCOUNT_CREATION_CONFIRMATION.TITLE': 'Tu cuenta está creada',
  'ONBOARDING.ACCOUNT_RESTRICTED.CLOSE': 'Cerrar',
  'ONBOARDING.ACCOUNT_RESTRICTED.TEXT':
    'No podemos ofrecer nuestros servicios donde vives, así que en esta cuenta no se puede depositar ni operar.',
  'ONBOARDING.ACCOUNT_RESTRICTED.TITLE': 'Tu cuenta tiene restricciones',
  'ONBOARDING.ACTIVATION_SIGNIN.NEXT': 'Activar cuenta',
  'ONBOARDING.ACTIVATION_SIGNIN.PASSWORD_MISSING':
    'Escribe la contraseña con la que creaste la cuenta.',
  'ONBOARDING.ACTIVATION_SIGNIN.START_OVER': 'Crear cuenta de nuevo',
  'ONBOARDING.ACTIVATION_SIGNIN.TEXT':
    'Escribe los datos con los que creaste la cuenta y el código de nuestro correo.',
  'ONBOARDING.ACTIVATION_SIGNIN.TITLE': 'Termina de crear tu cuenta',
  'ONBOARDING.ACTIVATION_SIGNIN.WRONG_CREDENTIALS':
    'Ese correo y esa contraseña no coinciden con ningún registro. Revísalos o crea la cuenta de nuevo.',
  'ONBOARDING.AUTO_EARN_CONSENT':
    'Las condiciones también cubren Auto Earn, que puedes activar y desactivar cuando quieras.',
  'ONBOARDING.CONFIRM_ACCOUNT.NEXT': 'Crear cuenta',
  'ONBOARDING.CONFIRM_ACCOUNT.PRIMING':
    'Después te preguntamos dónde vives y verificamos tu identidad. Ten a mano tu documento de identidad.',
  'ONBOARDING.CONFIRM_ACCOUNT.TEXT':
    'Aún no tienes cuenta en {{APP_TITLE}}. Podemos abrirte una ahora.',
  'ONBOARDING.CONFIRM_ACCOUNT.TITLE': 'Confirma tu nueva cuenta',
  'ONBOARDING.COUNTRY.CHECK_STALLED':
    'Ahora no podemos comprobar tu ubicación. Seguimos intentándolo.',
  'ONBOARDING.COUNTRY.COUNTRY_SELECTOR': 'Selector de país',
  'ONBOARDING.COUNTRY.LABEL': 'País',
  'ONBOARDING.COUNTRY.NEXT': 'Continuar',
  'ONBOARDING.COUNTRY.PROVINCE': 'Provincia',
  'ONBOARDING.COUNTRY.REGIONS_STALLED': 'Ahora no podemos cargar la lista. Seguimos intentándolo.',
  'ONBOARDING.COUNTRY.REGION_SELECTOR': 'Selector de región',
  'ONBOARDING.COUNTRY.SIGN_OUT': 'Cerrar sesión',
  'ONBOARDING.COUNTRY.STATE': 'Estado',
  'ONBOARDING.COUNTRY.STATE_V2': 'Estado o provincia',
  'ONBOARDING.COUNTRY.TEXT':
    'Esto decide qué podemos ofrecerte y debe coincidir con tus documentos.',
  'ONBOARDING.COUNTRY.TITLE': 'Elige tu país',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_ACTIVE':
    'Tu cuenta ya está activa. Cierra esta pantalla e inicia sesión.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_CLOSED':
    'Esta cuenta se ha cerrado. Contacta con soporte si necesitas sus registros.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_EXPIRED': 'Ese código ya no funciona. Pide otro correo.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_INCOMPLETE': 'Escribe las 6 cifras de nuestro correo.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_WRONG':
    'Ese código no es correcto. Mira nuestro último correo.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID':
    'Escribe un correo electrónico, como nombre@ejemplo.com.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_TAKEN':
    'Este correo ya tiene una cuenta. Inicia sesión o usa otro.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC': 'Algo ha ido mal. Inténtalo de nuevo.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC_TITLE': 'No hemos podido crear tu cuenta',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.PASSWORD_WEAK':
    'Elige una contraseña que cumpla todas las reglas de abajo.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_NOT_ELIGIBLE':
    'Tu código de invitación no es válido donde vives. Quítalo para seguir.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_OWN':
    'Ese es tu propio código de invitación. Usa el de la persona que te ha invitado.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_UNKNOWN': 'No conocemos ese código de invitación.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.TOO_MANY':
    'Demasiados intentos. Espera unos minutos e inténtalo de nuevo.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNAVAILABLE':
    'Ahora no podemos conectar con {{APP_TITLE}}. Revisa tu conexión e inténtalo de nuevo.',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.UNKNOWN':
    'No hemos recibido respuesta, y puede que tus datos ya estén guardados. Revisa tu conexión e inténtalo de nuevo.',
  'ONBOARDING.EMAIL.LABEL': 'Correo electrónico',
  'ONBOARDING.EMAIL.NEXT': 'Continuar',
  'ONBOARDING.EMAIL.PASSWORD_LABEL': 'Contraseña',
  'ONBOARDING.EMAIL.SIGN_IN': 'Ya tengo una cuenta',
  'ONBOARDING.EMAIL.TEXT': 'Te enviaremos un código para confirmar tu correo.',
  'ONBOARDING.EMAIL.TITLE': 'Crea tu cuenta',
  'ONBOARDING.EMI_DISCLAIMER':
    'El dinero de tu cuenta es dinero electrónico. Está salvaguardado, pero no lo cubre el Financial Services Compensation Scheme.',
  'ONBOARDING.FINRA_DISCLAIMER':
    'Las acciones las ofrece un miembro de <0>FINRA</0> y <1>SIPC</1>. Los criptoactivos no tienen la protección de SIPC. <2>Lee los avisos legales</2>.',
  'ONBOARDING.MICA_DISCLAIMER':
    'Los criptoactivos pueden perder su valor, y no los cubre ninguna garantía de depósitos ni sistema de indemnización de inversores.',
  'ONBOARDING.REFERRAL_CODE_PANEL.APPLY': 'Aplicar código',
  'ONBOARDING.REFERRAL_CODE_PANEL.DONE': 'Listo',
  'ONBOARDING.REFERRAL_CODE_PANEL.EXPIRED':
    'Un código solo se puede añadir en las dos horas siguientes a crear la cuenta.',
  'ONBOARDING.REFERRAL_CODE_PANEL.LABEL': 'Código de invitación',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.LOTTERY':
    'Con esta oferta participas en un sorteo cuando cumplas los requisitos.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.MILESTONES':
    'Con esta oferta recibes un premio por cada meta que alcances.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.AFFILIATE.BODY.SIMPLE':
    'Con esta oferta recibes un premio cuando cumplas los requisitos.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.LOTTERY':
    'Tú y la persona que te invita participáis en un sorteo cuando cumplas los requisitos.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.MILESTONES':
    'Tú y la persona que te invita recibís premios a medida que alcanzas cada meta.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE':
    'Con esta invitación recibes {{rewardAmount}} cuando cumplas los requisitos.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.BODY.SIMPLE.NO_AMOUNT':
    'Con esta invitación recibes un premio cuando cumplas los requisitos.',
  'ONBOARDING.REFERRAL_CODE_PANEL.NOTIFICATION.TITLE': 'Código aplicado',
  'ONBOARDING.REFERRAL_CODE_PANEL.REMOVE': 'Quitar código',
  'ONBOARDING.REFERRAL_CODE_PANEL.TEXT':
    'Escribe el código de la persona que te ha invitado o de una campaña.',
  'ONBOARDING.REFERRAL_CODE_PANEL.TITLE': 'Añade un código de invitación',
  'ONBOARDING.REFERRAL_CODE_PROMPT.ADD': '¿Tienes un código de invitación?',
  'ONBOARDING.REFERRAL_CODE_PROMPT.APPLIED': 'Código de invitación aplicado',
  'ONBOARDING.REFERRAL_CODE_PROMPT.CHANGE': 'Cambiar código de invitación',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.BODY':
    'Puedes crear la cuenta igualmente, sin el premio. Toca para leer las condiciones de la oferta.',
  'ONBOARDING.REFERRAL_TOASTS.LOCATION_UNAVAILABLE.TITLE': 'Tu código no es válido donde vives',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.BODY':
    'Escríbelo de nuevo o sigue sin el premio.',
  'ONBOARDING.REFERRAL_TOASTS.REFERRAL_PLAN_INVALID.TITLE': 'No hemos podido confirmar tu código',
  'ONBOARDING.RESTRICTED_REGION.ERROR': 'Nuestros servicios son limitados donde vives.',
  'ONBOARDING.RESTRICTED_REGION.LEARN_MORE': 'Más información',
  'ONBOARDING.RESTRICTED_REGION.NOTICE':
    'Puedes abrir una cuenta, pero quizá no puedas usarla por completo.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED': 'No podemos ofrecer nuestros servicios donde vives.',
  'ONBOARDING.RESTRICTED_REGION.RESTRICTED_VERIFY':
    'Puede que no podamos verificar a clientes donde vives.',
  'ONBOARDING.TERMS.ACCEPT': 'Acepta las condiciones',
  'ONBOARDING.TERMS.TEXT':
    'Acepto las <terms>condiciones del servicio</terms> y he leído el <privacy>aviso de privacidad</privacy>.',
  'ONBOARDING.VERIFY_EMAIL.CHANGE_ADDRESS': 'Usar otra dirección de correo',
  'ONBOARDING.VERIFY_EMAIL.CODE_LABEL': 'Código de activación',
  'ONBOARDING.VERIFY_EMAIL.NEXT': 'Activar cuenta',
  'ONBOARDING.VERIFY_EMAIL.SPAM_HINT':
    '¿No ha llegado nada? Puede tardar un minuto o estar en tu carpeta de spam.',
  'ONBOARDING.VERIFY_EMAIL.TEXT':
    'Escribe el código que hemos enviado a {{email}} o abre el enlace de ese correo.',
  'ONBOARDING.VERIFY_EMAIL.TITLE': 'Revisa tu correo',
};
