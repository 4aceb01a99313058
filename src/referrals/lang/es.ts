/**
 * Holds no Spanish texts for referrals; the table is empty.
 */
export default {};
