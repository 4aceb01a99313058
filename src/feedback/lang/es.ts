/**
 * Supplies an empty table: no Spanish feedback text is defined here.
 */
export default {};
