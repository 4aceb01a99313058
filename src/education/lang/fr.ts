/**
 * Supplies an empty table: no French education text is defined here.
 */
export default {};
