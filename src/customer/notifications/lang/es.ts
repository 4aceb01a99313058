/**
 * Spanish texts for the inbox and the notification settings, keyed like the English ones in
 * texts.ts. A renamed key has to change there and in each language alike. The texts speak to the
 * customer as "tú". The key ending in COMING_SOON reads "Incluidas", in the feminine plural to
 * agree with "alertas", so its wording depends on the heading it stands beside.
 */
export default {
  'NOTIFICATIONS.TABS.inbox': 'Bandeja',
  'NOTIFICATIONS.TABS.alerts': 'Alertas',
  'NOTIFICATIONS.RETRY': 'Reintentar',
  'NOTIFICATIONS.ERROR.TITLE': 'No hemos podido cargar tus notificaciones',
  'NOTIFICATIONS.ERROR.SUBTITLE': 'Revisa tu conexión e inténtalo de nuevo.',
  'NOTIFICATIONS.EMPTY.TITLE': 'No hay notificaciones',
  'NOTIFICATIONS.EMPTY.SUBTITLE': 'Aquí aparecerán las novedades de tus órdenes, alertas y cuenta.',
  'NOTIFICATIONS_SETTINGS.HEADING': 'Ajustes de notificaciones',
  'NOTIFICATIONS_SETTINGS.PUSH': 'Notificaciones push',
  'NOTIFICATIONS_SETTINGS.PUSH.UNAVAILABLE':
    'Las notificaciones push necesitan la app del teléfono. Aquí las encuentras en la campana.',
  'NOTIFICATIONS_SETTINGS.PUSH.FAILED':
    'No hemos podido cambiarlo. Prueba en los ajustes de tu dispositivo.',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.HEADING': 'Alertas de precio',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.VOLATILITY': 'Grandes movimientos de precio',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_HEADING': 'Tus propias alertas',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_DESCRIPTION':
    'Siempre las encuentras en la campana',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.COMING_SOON': 'Incluidas',
};
