/**
 * Exports an empty table: it defines no French strings.
 */
export default {};
