export default {
  'HOME.BALANCE_ERROR.TEXT': 'Impossible de charger votre valeur totale.',
  'HOME.MARKETS.PERIOD': 'Dernières 24 heures',
  'HOME.MARKETS.TITLE': 'Marchés',
  'START.BODY': 'Tous vos avoirs au même endroit, à des prix qui suivent le marché.',
  'START.OFFLINE.BODY': 'Nous réessayons et reprendrons dès qu’il répondra.',
  'START.OFFLINE.TITLE': 'Vorlan est injoignable',
  'START.TITLE': 'Bienvenue chez Vorlan',
};
