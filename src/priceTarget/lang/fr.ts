/**
 * Holds no French texts for price targets; the table is empty.
 */
export default {};
