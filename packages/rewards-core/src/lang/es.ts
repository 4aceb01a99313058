export default {
  'expirationBadge.1day': 'Queda 1 día',
  'expirationBadge.1hour': 'Queda 1 hora',
  'expirationBadge.belowHour': 'Queda menos de una hora',
  'expirationBadge.days': 'Quedan {{days}} días',
  'expirationBadge.hours': 'Quedan {{hours}} horas',
};
