/**
 * Gives German wording for some texts of the card hub and its onboarding.
 */
export default {
  'VORLAN_CARD.HUB.ADD_MONEY': 'Geld einzahlen',
  'VORLAN_CARD.HUB.TITLE': 'Deine Karte',
  'VORLAN_CARD.ONBOARDING.BLOCKED.LOAD_FAILED.CTA': 'Erneut versuchen',
  'VORLAN_CARD.ONBOARDING.BLOCKED.SIGNED_OUT.CTA': 'Anmelden',
  'VORLAN_CARD.ONBOARDING.BLOCKED.UNVERIFIED.TITLE': 'Bestätige zuerst deine Identität',
};
