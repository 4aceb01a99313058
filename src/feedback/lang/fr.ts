/**
 * Supplies an empty table: no French feedback text is defined here.
 */
export default {};
