/**
 * Supplies an empty table: no Spanish equities text is defined here.
 */
export default {};
