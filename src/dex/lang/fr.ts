/**
 * Exports an empty table, so it adds no French texts.
 */
export default {};
