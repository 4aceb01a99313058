export default {
  'expirationBadge.1day': 'Noch 1 Tag',
  'expirationBadge.1hour': 'Noch 1 Stunde',
  'expirationBadge.belowHour': 'Weniger als eine Stunde',
  'expirationBadge.days': 'Noch {{days}} Tage',
  'expirationBadge.hours': 'Noch {{hours}} Stunden',
};
