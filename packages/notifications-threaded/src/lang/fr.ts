/**
 * An empty set of French texts, loaded through the language index.
 */
export default {};
