/**
 * Exports an empty set of texts for `fr`.
 */
export default {};
