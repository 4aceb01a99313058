/**
 * Supplies an empty table: no French funding text is defined here.
 */
export default {};
