/**
 * The French texts of price alerts, with the customer addressed as "vous". Apostrophes inside the
 * texts are typographic ones, so they don't end the single-quoted strings. `CREATED`, `UPDATED`
 * and `DELETED` speak of something already done, in line with the success callbacks that report
 * under those names. `PUSH.BODY` also opens by saying that the alert exists, so it fits only after
 * a successful creation. `PUSH.OFF_BODY` has to make clear that alerts go on working without
 * notifications and that only the way they reach the customer changes.
 */
export default {
  'NOTIFICATIONS.NO_ALERTS.TITLE': 'Aucune alerte de cours',
  'NOTIFICATIONS.NO_ALERTS.SUBTITLE':
    'Choisissez un cours, et nous vous préviendrons quand il sera atteint.',
  'NOTIFICATIONS.PRICE_ALERTS.TITLE': 'Alertes de cours',
  'NOTIFICATIONS.PRICE_ALERTS.ASSET_TITLE': 'Alerte {{name}}',
  'NOTIFICATIONS.PRICE_ALERTS.CURRENT_PRICE': 'Cours actuel',
  'NOTIFICATIONS.PRICE_ALERTS.CHOOSE': 'Me prévenir quand il atteint',
  'NOTIFICATIONS.PRICE_ALERTS.CHOSEN': 'Le cours que vous avez choisi',
  'NOTIFICATIONS.PRICE_ALERTS.OTHERS': 'Ou un autre cours',
  'NOTIFICATIONS.PRICE_ALERTS.SET_TARGET_PRICE': 'Choisissez votre propre cours',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.ge': 'Monte à {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.le': 'Baisse à {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.NEW': 'Nouvelle alerte',
  'NOTIFICATIONS.PRICE_ALERTS.EDIT': 'Changer le cours',
  'NOTIFICATIONS.PRICE_ALERTS.DELETE': 'Supprimer l’alerte',
  'NOTIFICATIONS.PRICE_ALERTS.CREATED': 'Votre alerte est créée',
  'NOTIFICATIONS.PRICE_ALERTS.UPDATED': 'Votre alerte est modifiée',
  'NOTIFICATIONS.PRICE_ALERTS.DELETED': 'Alerte supprimée',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIST': 'Impossible de charger vos alertes',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.SAVE':
    'Impossible d’enregistrer votre alerte. Veuillez réessayer.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIMIT':
    'Vous avez atteint le nombre maximal d’alertes. Supprimez-en une d’abord.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.DELETE':
    'Impossible de supprimer votre alerte. Veuillez réessayer.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.TITLE': 'Une alerte immédiate',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.BODY':
    'Votre alerte est créée. Avec les notifications, elle vous parvient même quand l’app est fermée.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.ALLOW': 'Activer les notifications',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_TITLE': 'Notifications désactivées',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_BODY':
    'Vos alertes fonctionnent toujours, mais vous ne les verrez que dans l’app.',
  'SMART_LIST.PRICE_ALERT.TITLE': 'Laissez-nous surveiller le cours',
  'SMART_LIST.PRICE_ALERT.BODY':
    'Choisissez une crypto et un cours. Nous vous préviendrons quand il sera atteint, de jour comme de nuit.',
  'SMART_LIST.PRICE_ALERT_CTA': 'Choisir une crypto',
};
