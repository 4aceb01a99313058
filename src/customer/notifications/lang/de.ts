/**
 * German texts for the inbox and the notification settings, under the same keys as the English
 * ones in texts.ts. The keys are flat strings with dots, not nested objects:
 * 'NOTIFICATIONS_SETTINGS.PUSH' is a text itself and also the start of two longer keys. A key must
 * match its English twin exactly. The texts address the customer as "du", which new ones should
 * keep to.
 */
export default {
  'NOTIFICATIONS.TABS.inbox': 'Postfach',
  'NOTIFICATIONS.TABS.alerts': 'Alarme',
  'NOTIFICATIONS.RETRY': 'Erneut versuchen',
  'NOTIFICATIONS.ERROR.TITLE': 'Deine Mitteilungen konnten nicht geladen werden',
  'NOTIFICATIONS.ERROR.SUBTITLE': 'Prüfe deine Verbindung und versuche es noch einmal.',
  'NOTIFICATIONS.EMPTY.TITLE': 'Keine Mitteilungen',
  'NOTIFICATIONS.EMPTY.SUBTITLE':
    'Neues zu deinen Orders, Alarmen und deinem Konto erscheint hier.',
  'NOTIFICATIONS_SETTINGS.HEADING': 'Mitteilungen',
  'NOTIFICATIONS_SETTINGS.PUSH': 'Push-Mitteilungen',
  'NOTIFICATIONS_SETTINGS.PUSH.UNAVAILABLE':
    'Push-Mitteilungen gibt es nur in der Handy-App. Hier findest du sie unter der Glocke.',
  'NOTIFICATIONS_SETTINGS.PUSH.FAILED':
    'Das konnte nicht geändert werden. Versuche es in den Einstellungen deines Geräts.',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.HEADING': 'Kursalarme',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.VOLATILITY': 'Große Kursbewegungen',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_HEADING': 'Deine eigenen Alarme',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_DESCRIPTION':
    'Du findest sie immer unter der Glocke',
  'NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.COMING_SOON': 'Enthalten',
};
