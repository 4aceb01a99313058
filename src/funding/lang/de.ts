/**
 * Supplies an empty table: no German funding text is defined here.
 */
export default {};
