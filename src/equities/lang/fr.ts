/**
 * Supplies an empty table: no French equities text is defined here.
 */
export default {};
