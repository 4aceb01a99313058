/**
 * Supplies an empty table: no Spanish funding text is defined here.
 */
export default {};
