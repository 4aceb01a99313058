/**
 * Supplies an empty table: no German feedback text is defined here.
 */
export default {};
