/**
 * Exports an empty table: it defines no Spanish strings.
 */
export default {};
