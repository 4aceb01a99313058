/**
 * Holds no French texts for referrals; the table is empty.
 */
export default {};
