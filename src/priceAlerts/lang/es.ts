/**
 * Holds no Spanish texts for price alerts; the table is empty.
 */
export default {};
