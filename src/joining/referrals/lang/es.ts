/**
 * Holds the Spanish referral texts, under the same keys as the German and French ones. Each line
 * break in the BODY starts a new bullet.
 */
export default {
  'REFERRALS.DYNAMIC_PLAN_EARNED.TITLE': 'Tu premio',
  'REFERRALS.ENGAGE_FLOW.TITLE': 'Primeros pasos',
  'REFERRALS_DETAILS.BODY':
    'Crea tu cuenta con el código de tu amigo.\nVerifica quién eres.\nCompleta los pasos que indica el plan de tu amigo, como una primera operación.\nLos dos recibís vuestro premio en cuanto estén hechos.',
  'REFERRALS_DETAILS.FOOTER_LINK': 'Leer las condiciones',
  'REFERRALS_DETAILS.MAX_REWARD': 'Cada cliente nuevo puede recibir un solo premio de bienvenida.',
  'REFERRALS_DETAILS.TITLE': 'Cómo funcionan las invitaciones',
};
