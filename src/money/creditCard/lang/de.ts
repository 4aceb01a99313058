export default {
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_SEARCH': 'Länder suchen',
  'ADD_CARD.BILLING_ADDRESS.COUNTRY_FIXED': 'Konten in den USA nehmen nur US-Karten an.',
  'DROPDOWN.NONE_FOUND': 'Nichts gefunden',
};
