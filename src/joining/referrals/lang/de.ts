/**
 * Holds the German referral texts. ReferralsDetailsView splits the BODY at its line breaks, so the
 * four parts here become four bullets.
 */
export default {
  'REFERRALS.DYNAMIC_PLAN_EARNED.TITLE': 'Deine Prämie',
  'REFERRALS.ENGAGE_FLOW.TITLE': 'Erste Schritte',
  'REFERRALS_DETAILS.BODY':
    'Erstelle dein Konto mit dem Einladungscode.\nVerifiziere deine Identität.\nErledige die Schritte, die der Plan nennt, etwa einen ersten Trade.\nIhr bekommt beide eure Prämie, sobald sie erledigt sind.',
  'REFERRALS_DETAILS.FOOTER_LINK': 'Bedingungen lesen',
  'REFERRALS_DETAILS.MAX_REWARD': 'Für jedes neue Konto gibt es höchstens eine Willkommensprämie.',
  'REFERRALS_DETAILS.TITLE': 'So funktionieren Einladungen',
};
