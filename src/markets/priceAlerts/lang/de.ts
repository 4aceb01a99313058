/**
 * The German texts of price alerts, a flat map from key to text that addresses the customer as
 * "du". The names in double braces are filled in by the code that asks for a text, so they must
 * keep their spelling, while the words around them may move. The two `CONDITION` keys end in the
 * predicate of an alert, and `PriceAlertListItem` builds them from it at run time: an alert with
 * `ge` becomes "Steigt auf" followed by its formatted price. A search for the full key therefore
 * doesn't find that use.
 */
export default {
  'NOTIFICATIONS.NO_ALERTS.TITLE': 'Keine Kursalarme',
  'NOTIFICATIONS.NO_ALERTS.SUBTITLE': 'Wähle einen Kurs, und wir sagen dir, wenn er erreicht ist.',
  'NOTIFICATIONS.PRICE_ALERTS.TITLE': 'Kursalarme',
  'NOTIFICATIONS.PRICE_ALERTS.ASSET_TITLE': '{{name}}-Alarm',
  'NOTIFICATIONS.PRICE_ALERTS.CURRENT_PRICE': 'Kurs jetzt',
  'NOTIFICATIONS.PRICE_ALERTS.CHOOSE': 'Benachrichtigen bei',
  'NOTIFICATIONS.PRICE_ALERTS.CHOSEN': 'Der Kurs, den du gewählt hast',
  'NOTIFICATIONS.PRICE_ALERTS.OTHERS': 'Oder ein anderer Kurs',
  'NOTIFICATIONS.PRICE_ALERTS.SET_TARGET_PRICE': 'Eigenen Kurs wählen',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.ge': 'Steigt auf {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.CONDITION.le': 'Fällt auf {{price}}',
  'NOTIFICATIONS.PRICE_ALERTS.NEW': 'Neuer Alarm',
  'NOTIFICATIONS.PRICE_ALERTS.EDIT': 'Kurs ändern',
  'NOTIFICATIONS.PRICE_ALERTS.DELETE': 'Alarm löschen',
  'NOTIFICATIONS.PRICE_ALERTS.CREATED': 'Dein Alarm ist eingerichtet',
  'NOTIFICATIONS.PRICE_ALERTS.UPDATED': 'Dein Alarm ist geändert',
  'NOTIFICATIONS.PRICE_ALERTS.DELETED': 'Alarm gelöscht',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIST': 'Deine Alarme konnten nicht geladen werden',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.SAVE':
    'Dein Alarm konnte nicht gespeichert werden. Versuche es noch einmal.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.LIMIT': 'Mehr Alarme sind nicht möglich. Lösche zuerst einen.',
  'NOTIFICATIONS.PRICE_ALERTS.ERROR.DELETE':
    'Dein Alarm konnte nicht gelöscht werden. Versuche es noch einmal.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.TITLE': 'Erfahre es sofort',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.BODY':
    'Dein Alarm ist eingerichtet. Mit Mitteilungen erreicht er dich auch, wenn die App geschlossen ist.',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.ALLOW': 'Mitteilungen einschalten',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_TITLE': 'Mitteilungen sind aus',
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_BODY':
    'Deine Alarme funktionieren weiter, aber du siehst sie nur in der App.',
  'SMART_LIST.PRICE_ALERT.TITLE': 'Wir behalten den Kurs im Blick',
  'SMART_LIST.PRICE_ALERT.BODY':
    'Wähle einen Coin und einen Kurs. Wir sagen dir, wenn er erreicht ist, Tag und Nacht.',
  'SMART_LIST.PRICE_ALERT_CTA': 'Coin wählen',
};
