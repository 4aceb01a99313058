/**
 * The Spanish texts of price alerts, with the customer addressed as "tú". The dots are part of
 * each key and don't stand for nested objects. `ERROR.SAVE` and `ERROR.LIMIT` must stay distinct
 * in what they advise: the first asks for another try, the second for an alert to be removed,
 * because trying again doesn't help at the maximum. `PriceAlertCreationView` makes the same
 * distinction when it reports a failure. The `SMART_LIST` texts belong to the introduction in
 * `PriceAlertModal`, where the last of them labels the button that leads to the search.
 */
export default {
  'NOTIFICATIONS.NO_ALERTS.TITLE': 'No hay alertas de precio',
  'NOTIFICATIONS.NO_ALERTS.SUBTITLE': 'Elige un precio y te avisaremos cuando se alcance.',
  'NOTIFICATIONS.PRICE_ALERTS.TITLE': 'Alertas de precio',
  'NOTIFICATIONS.PRICE_ALERTS.ASSET_TITLE': 'Alerta de {{name}}',
  'NOTIFICATIONS.PRICE_ALERTS.CURRENT_PRICE': 'Precio ahora',
  'NOTIFICATIONS.PRICE_ALERTS.CHOOSE': 'Avísame cuando llegue a',
  'NOTIFICATIONS.PRICE_ALERTS.SET_TARGET_PRICE': 'Elige tu propio precio',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.ge': 'Sube a {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.le': 'Baja a {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.NEW': 'Nueva alerta',
  'NOTIFICATIONS.PRICE_ALERTS.EDIT': 'Cambiar el precio',
  'NOTIFICATIONS.PRICE_ALERTS.DELETE': 'Eliminar alerta',
  'NOTIFICATIONS.PRICE_ALERTS.CREATED': 'Tu alerta está creada',
  'NOTIFICATIONS.PRICE_ALERTS.UPDATED': 'Tu alerta ha cambiado',
  'NOTIFICATIONS.PRICE_ALERTS.DELETED': 'Alerta eliminada',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIST': 'No hemos podido cargar tus alertas',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.SAVE': 'No hemos podido guardar tu alerta. Inténtalo de nuevo.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIMIT': 'Tienes el máximo de alertas. Elimina antes una.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.DELETE':
    'No hemos podido eliminar tu alerta. Inténtalo de nuevo.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.TITLE': 'Entérate al momento',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.BODY':
    'Tu alerta está creada. Con las notificaciones activadas, te llega aunque la app esté cerrada.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.ALLOW': 'Activa las notificaciones',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_TITLE': 'Las notificaciones están desactivadas',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_BODY':
    'Tus alertas siguen funcionando, pero solo las verás en la app.',
  'SMART_LIST.PRICE_ALERT.TITLE': 'Deja que vigilemos el precio',
  'SMART_LIST.PRICE_ALERT.BODY':
    'Elige una moneda y un precio. Te avisaremos cuando llegue, de día o de noche.',
  'SMART_LIST.PRICE_ALERT_CTA': 'Elegir una moneda',
};
