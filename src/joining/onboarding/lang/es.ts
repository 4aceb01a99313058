/**
 * Spanish text for joining, verifying and closing an account, exported as one flat object that
 * maps a message key to its wording. Nothing here runs: a caller picks a key, and the text that
 * comes back may still hold {{...}} slots to fill before display. The dots in a key are part of
 * its name and do not stand for nested objects. The French table uses the same keys, so a key
 * added, renamed or dropped here needs the same change there. The wording speaks to the reader
 * informally, as tú.
 */
export default {
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.TITLE': 'Cerrar tu cuenta',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BODY': 'Esto es lo que debes saber antes de irte.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.NEXT': 'Continuar',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.BALANCES': 'Retira antes tu dinero y cancela tus órdenes.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.DOCUMENTS':
    'Descarga los extractos que necesites para tus impuestos mientras puedas iniciar sesión.',
  'ONBOARDING.ACCOUNT_CLOSURE_INFO.RECORDS': 'Conservamos los registros que la ley nos exige.',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.TITLE': '¿Por qué te vas?',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.BODY': 'Elige todo lo que corresponda.',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.NEXT': 'Continuar',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.another_account': 'Tengo otra cuenta',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.fees': 'Las comisiones son demasiado altas',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.hard_to_use': 'La app es difícil de usar',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.missing_features':
    'Le faltan activos o funciones que necesito',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.not_investing': 'He dejado de invertir',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.other': 'Otro motivo',
  'ONBOARDING.ACCOUNT_CLOSURE_REASON.security': 'Me preocupa la seguridad o la privacidad',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.TITLE': 'Antes de cerrarla',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.NEXT': 'Continuar',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.FIRST_VISIT':
    'Esto es lo que lo impide. Resuélvelo a tu ritmo y vuelve cuando termines.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.LATER_VISIT': 'Esto es lo que aún queda por resolver.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR': 'Nada lo impide',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.ALL_CLEAR_BODY':
    'No te queda nada que retirar y no hay nada en curso.',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN': 'Algo necesita nuestra ayuda',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.UNKNOWN.HINT': 'Contacta con soporte para resolverlo',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_one': 'Tienes {{count}} activo',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance_other': 'Tienes {{count}} activos',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.HINT':
    'Retíralo todo, o véndelo y retira el dinero',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.SELL': 'Vender',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.balance.WITHDRAW': 'Retirar',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_one':
    '{{count}} activo está generando recompensas',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn_other':
    '{{count}} activos están generando recompensas',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.earn.HINT': 'Sácalos del staking antes de retirar',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_one': '{{count}} préstamo está abierto',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan_other': '{{count}} préstamos están abiertos',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.loan.HINT': 'Devuelve lo que debes',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership': 'Tu suscripción sigue activa',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.membership.HINT':
    'La tienda de aplicaciones te la cobra hasta que la canceles, aunque tu cuenta esté cerrada',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_one': '{{count}} orden está programada',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders_other': '{{count}} órdenes están programadas',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.orders.HINT': 'Cancela todas tus órdenes',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_one': '{{count}} transacción está en curso',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending_other':
    '{{count}} transacciones están en curso',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pending.HINT': 'Espera a que todo se liquide',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_one':
    '{{count}} posición de futuros está abierta',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures_other':
    '{{count}} posiciones de futuros están abiertas',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.futures.HINT': 'Cierra todas tus posiciones',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_one': 'Tienes {{count}} token on-chain',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain_other': 'Tienes {{count}} tokens on-chain',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.onchain.HINT':
    'Véndelos antes: su monedero se cierra con tu cuenta',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_one':
    'Tienes {{count}} activo en tu cuenta de Bixo',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay_other':
    'Tienes {{count}} activos en tu cuenta de Bixo',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.pay.HINT': 'Transfiérelo todo antes a esta cuenta',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_one':
    '{{count}} cuenta financiada aún puede darte dinero',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props_other':
    '{{count}} cuentas financiadas aún pueden darte dinero',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.props.HINT':
    'Cierra sus posiciones y retira tu ganancia',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards':
    'Quedan {{amount}} en recompensas por abonar',
  'ONBOARDING.ACCOUNT_CLOSURE_CHECKLIST_VIEW.rewards.HINT':
    'Las pierdes si cierras tu cuenta antes de que se abonen',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.TITLE': '¿Cerrarla definitivamente?',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.BODY': 'No se puede deshacer.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.NEXT': 'Cerrar mi cuenta',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SKIP': 'Conservar mi cuenta',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CONFIRM_CHECK':
    'Entiendo que mi cuenta se cerrará de forma permanente.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGN_IN':
    'Se cierra tu sesión en todos los dispositivos y no podrás volver a iniciarla.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DEPOSITS':
    'Lo que se envíe después a tus direcciones de depósito se puede perder.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.DUST':
    'Renuncias a cualquier resto que valga menos de 1 dólar estadounidense en total.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.REFUSED':
    'No hemos podido cerrar tu cuenta. Vuelve atrás para ver qué lo impide.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.UNKNOWN':
    'No hemos recibido respuesta. Inténtalo de nuevo: si la cuenta se ha cerrado, te llegará un correo que lo confirma.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT': 'Has cerrado sesión',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.SIGNED_OUT_BODY':
    'Si tu cuenta se ha cerrado, te hemos enviado un correo.',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED': 'Tu cuenta está cerrada',
  'ONBOARDING.ACCOUNT_CLOSURE_CONFIRMATION.CLOSED_BODY':
    'Te hemos enviado una confirmación por correo.',
  'CAMERA.MISSING_PERMISSION.BROWSER':
    'Permite la cámara en los ajustes de este sitio, junto a la barra de direcciones.',
  'CAMERA.MISSING_PERMISSION.DENY': 'Ahora no',
  'CAMERA.MISSING_PERMISSION.SETTINGS': 'Abrir ajustes',
  'CAMERA.MISSING_PERMISSION.TEXT':
    'Permítela en tus ajustes para fotografiar tu documento, o vuelve atrás y sube un archivo.',
  'CAMERA.MISSING_PERMISSION.TITLE': 'No podemos usar tu cámara',
  'CAMERA.SHUTTER': 'Hacer una foto',
  'EXIT_PANEL.VERIFICATION_TIER_3.BODY':
    'Los pasos que has terminado quedan guardados. Las fotos que no has enviado se eliminan.',
  'EXIT_PANEL.VERIFICATION_TIER_3.LEAVE': 'Terminar después',
  'EXIT_PANEL.VERIFICATION_TIER_3.STAY': 'Seguir',
  'EXIT_PANEL.VERIFICATION_TIER_3.TITLE': '¿Salir de la verificación?',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.BODY':
    'Debe mostrar tu nombre y dirección, y tener <strong>menos de tres meses</strong>. Aceptamos:',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_BANK': 'Extractos bancarios',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_CREDIT':
    'Extractos de tarjeta de crédito',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_INSURANCE':
    'Documentos del seguro',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_PAYROLL': 'Nóminas',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_RESIDENCE':
    'Certificados de residencia',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_TAX': 'Documentos fiscales',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.LIST_ITEM_UTILITY':
    'Facturas de suministros',
  'NEXT_BEST_ACTIONS.UNVERIFIED.PROOF_OF_RESIDENCE_PANEL.TITLE': 'Comprobante de domicilio',
  'ONBOARDING.ENGAGE.CONTINUE': 'Continuar',
  'ONBOARDING.ENGAGE.LINK_BANK.BUTTON': 'Vincular una cuenta bancaria',
  'ONBOARDING.ENGAGE.LINK_BANK.FAILED':
    'No hemos podido empezar a vincular tu banco. Inténtalo de nuevo.',
  'ONBOARDING.ENGAGE.QUESTIONS.PLACE': 'Pregunta {{place}} de {{total}}',
  'ONBOARDING.ENGAGE.QUESTIONS.experience': '¿Cuánto has invertido antes?',
  'ONBOARDING.ENGAGE.QUESTIONS.goal': '¿Qué te trae a {{APP_TITLE}}?',
  'ONBOARDING.ENGAGE.ANSWERS.earn': 'Generar recompensas con lo que tengo',
  'ONBOARDING.ENGAGE.ANSWERS.explore': 'Solo estoy mirando',
  'ONBOARDING.ENGAGE.ANSWERS.invest': 'Invertir a largo plazo',
  'ONBOARDING.ENGAGE.ANSWERS.none': 'Es mi primera vez',
  'ONBOARDING.ENGAGE.ANSWERS.regular': 'Invierto con regularidad',
  'ONBOARDING.ENGAGE.ANSWERS.some': 'Algunas veces',
  'ONBOARDING.ENGAGE.ANSWERS.trade': 'Operar activamente',
  'ONBOARDING.ENGAGE.SKIP': 'Omitir',
  'ONBOARDING.ENGAGE.WATCH_LIST.BODY':
    'Te esperan en tu lista de seguimiento. Puedes cambiarla cuando quieras.',
  'ONBOARDING.ENGAGE.WATCH_LIST.FIRST_TITLE': '¡Hola! Elige activos para seguir',
  'ONBOARDING.ENGAGE.WATCH_LIST.TITLE': 'Elige activos para seguir',
  'ONBOARDING.FIRST_BUY.BODY': 'Empieza con uno popular. Después eliges el importe.',
  'ONBOARDING.FIRST_BUY.BUYERS': '{{buyers}} compradores',
  'ONBOARDING.FIRST_BUY.SEE_ALL': 'Ver todas las criptomonedas',
  'ONBOARDING.FIRST_BUY.TITLE': 'Elige un activo',
  'ONBOARDING.RECURRING_BUY.BODY':
    'Comprar {{amount}} cada semana suaviza las subidas y bajadas. Cámbialo o páralo cuando quieras.',
  'ONBOARDING.RECURRING_BUY.DISCLAIMER':
    'Si hubieras comprado cada semana durante el último año, antes de comisiones. Los precios pasados no predicen los futuros.',
  'ONBOARDING.RECURRING_BUY.ONCE': 'Comprar una vez',
  'ONBOARDING.RECURRING_BUY.TITLE': '¿Comprar {{asset}} cada semana?',
  'ONBOARDING.RECURRING_BUY.WEEKLY': 'Comprar cada semana',
  'ONBOARDING.TRADE_SUCCESS.BODY': 'Lo encontrarás en tu cartera.',
  'ONBOARDING.TRADE_SUCCESS.SCHEDULED_BODY':
    'Puedes cambiarla o cancelarla cuando quieras, entre las órdenes de tu cuenta.',
  'NEXT_BEST_ACTIONS.WELCOME.BUTTON': 'Crear una cuenta',
  'NEXT_BEST_ACTIONS.WELCOME.REQUIREMENTS': 'Qué necesita una cuenta nueva',
  'NEXT_BEST_ACTIONS.WELCOME.SECONDARY_BUTTON': 'Iniciar sesión',
  'ONBOARDING.EXPRESS_VERIFYING.BODY': 'Suele tardar menos de un minuto.',
  'ONBOARDING.EXPRESS_VERIFYING.TEXT': 'Verificando tu identidad',
  'ONBOARDING.IDENTITY_VERIFIED.BODY':
    'Tu cuenta está lista. Ya puedes depositar, comprar y vender.',
  'ONBOARDING.IDENTITY_VERIFIED.BUY': 'Comprar un activo',
  'ONBOARDING.IDENTITY_VERIFIED.DEPOSIT': 'Depositar',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.locked':
    'Las normas del Reino Unido exigen una evaluación antes de operar. Está bloqueada por ahora: infórmate sobre los riesgos e inténtalo de nuevo cuando se abra.',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.missingFlow':
    'Las normas del Reino Unido exigen una breve evaluación antes de operar. Después, los clientes nuevos tienen 24 horas para pensárselo.',
  'ONBOARDING.IDENTITY_VERIFIED.DUE.unverified': 'Aún queda algo por hacer para que puedas operar.',
  'ONBOARDING.IDENTITY_VERIFIED.LATER': 'Ahora no',
  'ONBOARDING.IDENTITY_VERIFIED.LIMITED_BODY':
    'Tu cuenta está lista, con un límite de {{limit}} hasta que añadas una foto de tu documento de identidad.',
  'ONBOARDING.IDENTITY_VERIFIED.TITLE': 'Identidad verificada',
  'ONBOARDING.KYC_FLOW.CONTINUE': 'Continuar',
  'ONBOARDING.KYC_FLOW.PENDING.PARAGRAPH':
    'Por ahora tenemos todo lo que necesitamos. Vuelve más tarde para ver el resultado.',
  'ONBOARDING.KYC_FLOW.PENDING.TITLE': 'Estamos revisando tus respuestas',
  'ONBOARDING.VERIFYING.BUTTON': 'Entendido',
  'ONBOARDING.VERIFYING.TEXT':
    'La mayoría de las revisiones tardan unos minutos. Puedes salir de esta pantalla y volver más tarde.',
  'ONBOARDING.VERIFYING.TITLE': 'Estamos revisando tus documentos',
  'UNVERIFIED_CORPORATE_ACCOUNT.BODY':
    'Las cuentas de empresa se verifican en nuestra web. Termina allí y vuelve a iniciar sesión aquí.',
  'UNVERIFIED_CORPORATE_ACCOUNT.CTA': 'Cerrar sesión',
  'UNVERIFIED_CORPORATE_ACCOUNT.TITLE': 'Tu empresa aún no está verificada',
  'ONBOARDING.DOCUMENTS.IDENTITY': 'Documento de identidad con foto',
  'ONBOARDING.DOCUMENTS.IDVERIFICATION': 'Foto de tu cara',
  'ONBOARDING.DOCUMENTS.RESIDENCE': 'Comprobante de domicilio',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.COUNTRY': 'País de residencia',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.DURATION': 'Lleva unos dos minutos.',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.EMAIL': 'Correo electrónico',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.PASSWORD': 'Contraseña',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.USERNAME': 'Un nombre de usuario, que creamos por ti',
  'ONBOARDING.REQUIREMENTS.CREATE_ACCOUNT.VERIFICATION': 'Verificación de identidad',
  'ONBOARDING.REQUIREMENTS.DONE': '{{text}}: hecho',
  'ONBOARDING.REQUIREMENTS.REFRESH': 'No hemos podido cargar la lista. Toca para reintentar.',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.ADDRESS': 'Dirección particular',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOB': 'Fecha de nacimiento',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DOCUMENTS': 'Otros documentos',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.DURATION': 'Lleva unos cinco minutos.',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.HEADING': 'Podemos pedirte',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.MOBILE': 'Número de teléfono',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.NAME': 'Nombre completo',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.OCCUPATION': 'Ocupación',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.SSN': 'Últimas cuatro cifras de tu SSN',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.START': 'Empezar verificación',
  'ONBOARDING.REQUIREMENTS.VERIFY_ACCOUNT.TITLE': 'Qué necesitarás',
  'ONBOARDING.SSN.FULL_SSN': 'Número de la Seguridad Social',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.BUTTON': 'Verifica tu identidad',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.HEADING': 'Tus giros te esperan',
  'ONBOARDING.SPIN_TO_WIN.ACTIVATED.SUBHEADING':
    'Termina la configuración para tener la opción de ganar hasta {{amount}}.',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.DEPOSIT_AND_TRADE': 'Deposita y opera',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.COMPLETED': 'Identidad verificada',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.INCOMPLETE': 'Confirma que eres tú',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SIGNED_UP': 'Cuenta creada',
  'ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SPINS': 'Gira y gana hasta {{amount}}',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.BUTTON': 'Continuar',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.HEADING': 'Identidad verificada',
  'ONBOARDING.SPIN_TO_WIN.VERIFIED.SUBHEADING':
    'Te queda un paso para tener la opción de ganar hasta {{amount}}.',
  'FTUE_BANNER.CONTINUE': 'Continuar',
  'FTUE_BANNER.FUND.BODY': 'Haz un depósito para tu primera compra.',
  'FTUE_BANNER.FUND.TITLE': 'Tu cuenta está lista',
  'FTUE_BANNER.LOSS_PROTECTION.BODY': 'Usa tu protección contra pérdidas en tu primera compra.',
  'FTUE_BANNER.LOSS_PROTECTION.TITLE': 'Tu oferta te espera',
  'FTUE_BANNER.PENDING.BODY': 'Por ahora no tienes que hacer nada más.',
  'FTUE_BANNER.PENDING.TITLE': 'Estamos revisando tus datos',
  'FTUE_BANNER.STEP.ACCOUNT': 'Crea tu cuenta',
  'FTUE_BANNER.STEP.BUY': 'Haz tu primera compra',
  'FTUE_BANNER.STEP.FUND': 'Haz un depósito',
  'FTUE_BANNER.STEP.VERIFY': 'Verifica tu identidad',
  'FTUE_BANNER.STEP_DONE': '{{step}}: hecho',
  'FTUE_BANNER.VERIFY.BODY': 'Es necesario para depositar y comprar.',
  'FTUE_BANNER.VERIFY.TITLE': 'Confirmemos que eres tú',
  'ONBOARDING.COOL_OFF.BODY':
    'Las normas del Reino Unido dan a los clientes nuevos 24 horas para pensárselo. Mientras tanto, puedes depositar.',
  'ONBOARDING.COOL_OFF.DEPOSIT': 'Depositar',
  'ONBOARDING.COOL_OFF.ENDING_TITLE': 'Podrás operar cuando termine tu periodo de reflexión',
  'ONBOARDING.COOL_OFF.LATER': 'Ahora no',
  'ONBOARDING.COOL_OFF.OVER_BODY': 'Tus 24 horas para pensártelo han pasado.',
  'ONBOARDING.COOL_OFF.OVER_TITLE': 'Ya puedes operar',
  'ONBOARDING.COOL_OFF.TITLE': 'Podrás operar dentro de {{remainingTime}}',
  'ONBOARDING.COOL_OFF.VERIFIED_BODY':
    'Tu identidad está verificada. Las normas del Reino Unido dan a los clientes nuevos 24 horas para pensárselo antes de su primera operación.',
  'OnboardingGuide.RevampedVerificationPending.body': 'Por ahora no tienes que hacer nada más.',
  'OnboardingGuide.RevampedVerificationPending.button': 'Ver estado',
  'OnboardingGuide.RevampedVerificationPending.title': 'Verificación en curso',
  'OnboardingGuide.StartVerification.body':
    'Lleva unos minutos y es necesario para depositar y comprar.',
  'OnboardingGuide.StartVerification.body.optional':
    'Lleva unos minutos. Mientras tanto, puedes seguir como siempre.',
  'OnboardingGuide.StartVerification.button': 'Verificarme',
  'OnboardingGuide.StartVerification.title': 'Verifica tu identidad',
};
