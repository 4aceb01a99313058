/**
 * Holds the German text of the referral terms link.
 */
export default {
  'REFERRALS_DETAILS.FOOTER_LINK': 'Bedingungen lesen',
};
