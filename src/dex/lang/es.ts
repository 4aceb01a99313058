/**
 * Exports an empty table, so it adds no Spanish texts.
 */
export default {};
