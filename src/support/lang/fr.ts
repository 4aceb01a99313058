/**
 * Exports an empty object, so this language has no entries.
 */
export default {};
