/**
 * Spanish texts of the migration panel, under the same keys as the English ones.
 */
export default {
  'PAY_APP_MIGRATION.BODY':
    'Envía dinero, cobra y gestiona tu tarjeta en Bixo. Inicias sesión con esta misma cuenta.',
  'PAY_APP_MIGRATION.GET': 'Conseguir Bixo',
  'PAY_APP_MIGRATION.OPEN': 'Abrir Bixo',
  'PAY_APP_MIGRATION.TITLE': 'Los pagos están en Bixo',
};
