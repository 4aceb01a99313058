/**
 * Supplies an empty table: no French explore text is defined here.
 */
export default {};
