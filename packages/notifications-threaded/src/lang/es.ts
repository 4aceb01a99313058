/**
 * An empty set of Spanish texts, loaded through the language index.
 */
export default {};
