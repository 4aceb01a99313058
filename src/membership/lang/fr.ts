/**
 * Exports an empty object, so no French texts come from here.
 */
export default {};
