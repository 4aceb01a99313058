/**
 * Supplies an empty table: no German equities text is defined here.
 */
export default {};
