/**
 * Exports an empty object, so an importer finds no keys in it.
 */
export default {};
