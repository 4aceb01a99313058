/**
 * An empty set of German texts, loaded through the language index.
 */
export default {};
