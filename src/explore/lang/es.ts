/**
 * Supplies an empty table: no Spanish explore text is defined here.
 */
export default {};
