export default {
  'expirationBadge.1day': 'Encore 1 jour',
  'expirationBadge.1hour': 'Encore 1 heure',
  'expirationBadge.belowHour': 'Moins d’une heure',
  'expirationBadge.days': 'Encore {{days}} jours',
  'expirationBadge.hours': 'Encore {{hours}} heures',
};
