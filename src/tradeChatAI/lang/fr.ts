/**
 * Exports an empty table, so it supplies no French texts.
 */
export default {};
