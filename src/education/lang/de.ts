/**
 * Supplies an empty table: no German education text is defined here.
 */
export default {};
