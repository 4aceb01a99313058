/**
 * Holds the French referral texts. The line breaks in the BODY are not mere layout: the details
 * sheet cuts the text there, one bullet for each part.
 */
export default {
  'REFERRALS.DYNAMIC_PLAN_EARNED.TITLE': 'Votre récompense',
  'REFERRALS.ENGAGE_FLOW.TITLE': 'Pour commencer',
  'REFERRALS_DETAILS.BODY':
    'Créez votre compte avec le code de votre ami.\nVérifiez votre identité.\nAccomplissez les étapes prévues par l’offre de votre ami, comme une première transaction.\nChacun reçoit sa récompense dès qu’elles sont terminées.',
  'REFERRALS_DETAILS.FOOTER_LINK': 'Lire les conditions',
  'REFERRALS_DETAILS.MAX_REWARD':
    'Chaque nouveau client peut recevoir une seule récompense de bienvenue.',
  'REFERRALS_DETAILS.TITLE': 'Comment fonctionnent les invitations',
};
