/**
 * Exports an empty object, so it brings no texts of its own.
 */
export default {};
