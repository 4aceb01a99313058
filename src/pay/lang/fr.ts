/**
 * Exports an empty object, which gives whoever imports it nothing to look up.
 */
export default {};
