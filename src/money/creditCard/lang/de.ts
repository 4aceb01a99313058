/**
 * German texts, under the same keys as in `texts.ts`.
 */
export default {
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_SEARCH': 'Länder suchen',
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_FIXED': 'Mit einem US-Konto kannst du nur US-Karten nutzen.',
  'DROPDOWN.NONE_FOUND': 'Nichts gefunden',
};
