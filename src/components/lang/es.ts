/**
 * Spanish wordings for part of the keys in `componentTexts`, the same ones as in the German and
 * French lists. A key renamed there has to be renamed here, too. The customer is addressed
 * informally.
 */
export default {
  'ACCESSIBILITY.NAVBAR.AVATAR_UNREAD_LABEL': 'Cuenta, mensajes de soporte sin leer',
  'ACCESSIBILITY.NAVBAR.BELL_HINT': 'Abre tus notificaciones',
  'ACCESSIBILITY.NAVBAR.BELL_LABEL': 'Notificaciones',
  'BOTTOM_NAVIGATION.BALANCES': 'Cartera',
  'BOTTOM_NAVIGATION.EARN': 'Ganar',
  'BOTTOM_NAVIGATION.EXPLORE': 'Explorar',
  'BOTTOM_NAVIGATION.HOME': 'Inicio',
  'ORVAX.ASK': 'Pregunta a Orvax',
  'ORVAX.SEND': 'Enviar',
  'REGULATORY.GB.RISK_WARNING':
    'No inviertas si no puedes asumir la pérdida de todo el dinero invertido. Es una inversión de alto riesgo y no debes esperar protección si algo sale mal.',
  'TAB_BAR.BUY': 'Comprar',
  'TAB_BAR.SELL': 'Vender',
};
