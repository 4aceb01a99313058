/**
 * Exports an empty set of texts for `es`.
 */
export default {};
