/**
 * Adds no French texts, since the exported map is empty.
 */
export default {};
