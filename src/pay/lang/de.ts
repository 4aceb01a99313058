/**
 * Exports an empty object, so it adds no entries to its importer.
 */
export default {};
