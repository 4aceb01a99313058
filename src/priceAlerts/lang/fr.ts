/**
 * Holds no French texts for price alerts; the table is empty.
 */
export default {};
