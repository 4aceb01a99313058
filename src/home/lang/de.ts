export default {
  'HOME.BALANCE_ERROR.TEXT': 'Dein Gesamtwert konnte nicht geladen werden.',
  'HOME.MARKETS.PERIOD': 'Letzte 24 Stunden',
  'HOME.MARKETS.TITLE': 'Märkte',
  'START.BODY': 'Alles, was dir gehört, an einem Ort – zu Kursen, die sich mit dem Markt bewegen.',
  'START.OFFLINE.BODY': 'Wir versuchen es weiter und machen weiter, sobald eine Antwort kommt.',
  'START.OFFLINE.TITLE': 'Vorlan ist nicht erreichbar',
  'START.TITLE': 'Willkommen bei Vorlan',
};
