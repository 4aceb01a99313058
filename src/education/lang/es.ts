/**
 * Supplies an empty table: no Spanish education text is defined here.
 */
export default {};
