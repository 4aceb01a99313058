/**
 * Exports an empty object, so no text is defined here.
 */
export default {};
