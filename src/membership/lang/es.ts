/**
 * Exports an empty object, so no Spanish texts come from here.
 */
export default {};
