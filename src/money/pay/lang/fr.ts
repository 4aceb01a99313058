/**
 * French texts of the migration panel, under the same four keys as the English ones.
 */
export default {
  'PAY_APP_MIGRATION.BODY':
    'Envoyez de l’argent, recevez-en et gérez votre carte dans Bixo. Vous vous y connectez avec ce même compte.',
  'PAY_APP_MIGRATION.GET': 'Obtenir Bixo',
  'PAY_APP_MIGRATION.OPEN': 'Ouvrir Bixo',
  'PAY_APP_MIGRATION.TITLE': 'Les paiements sont dans Bixo',
};
