/**
 * Exports an empty table, so it supplies no French labels.
 */
export default {};
