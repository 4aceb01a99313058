/**
 * Holds no Spanish texts for price targets; the table is empty.
 */
export default {};
