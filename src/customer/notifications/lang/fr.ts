/**
 * French texts for the inbox and the notification settings, keyed like the English ones in
 * texts.ts. Unlike the German and Spanish texts, these address the customer formally, as "vous".
 * They write the typographic apostrophe, as in "l’app", which needs no escaping inside the
 * single-quoted strings; a straight one would end the string. The key ending in COMING_SOON reads
 * "Inclus", as the English says "Included".
 */
export default {
  'NOTIFICATIONS.TABS.inbox': 'Réception',
  'NOTIFICATIONS.TABS.alerts': 'Alertes',
  'NOTIFICATIONS.RETRY': 'Réessayer',
  'NOTIFICATIONS.ERROR.TITLE': 'Impossible de charger vos notifications',
  'NOTIFICATIONS.ERROR.SUBTITLE': 'Vérifiez votre connexion, puis réessayez.',
  'NOTIFICATIONS.EMPTY.TITLE': 'Aucune notification',
  'NOTIFICATIONS.EMPTY.SUBTITLE':
    'Les nouvelles de vos ordres, de vos alertes et de votre compte apparaîtront ici.',
  'NOTIFICATIONS_SETTINGS.HEADING': 'Réglages des notifications',
  'NOTIFICATIONS_SETTINGS.PUSH': 'Notifications push',
  'NOTIFICATIONS_SETTINGS.PUSH.UNAVAILABLE':
    'Les notifications push nécessitent l’app mobile. Ici, vous les trouverez sous la cloche.',
  'NOTIFICATIONS_SETTINGS.PUSH.FAILED':
    'Modification impossible. Essayez dans les réglages de votre appareil.',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.HEADING': 'Alertes de cours',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.VOLATILITY': 'Fortes variations',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_HEADING': 'Vos propres alertes',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_DESCRIPTION':
    'Vous les trouverez toujours sous la cloche',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.COMING_SOON': 'Inclus',
};
