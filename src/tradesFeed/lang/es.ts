/**
 * Exports an empty table, so it supplies no Spanish labels.
 */
export default {};
