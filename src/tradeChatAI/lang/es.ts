/**
 * Exports an empty table, so it supplies no Spanish texts.
 */
export default {};
