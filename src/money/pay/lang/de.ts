/**
 * German texts of the migration panel, under the same four keys as the English ones.
 */
export default {
  'PAY_APP_MIGRATION.BODY':
    'Sende Geld, bekomme Geld und verwalte deine Karte in Bixo. Du meldest dich mit demselben Konto an.',
  'PAY_APP_MIGRATION.GET': 'Bixo laden',
  'PAY_APP_MIGRATION.OPEN': 'Bixo öffnen',
  'PAY_APP_MIGRATION.TITLE': 'Zahlungen findest du in Bixo',
};
