/**
 * Exports an empty set of texts for `de`.
 */
export default {};
