/**
 * Holds the one German text for price alerts, by key.
 */
export default {
  'NOTIFICATIONS.PRICE_ALERTS.PUSH.OFF_TITLE': 'Mitteilungen sind aus',
};
