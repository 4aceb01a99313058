/**
 * Supplies an empty table: no German explore text is defined here.
 */
export default {};
