/**
 * Exports an empty object, so no German texts come from here.
 */
export default {};
