/**
 * Adds no Spanish texts, since the exported map is empty.
 */
export default {};
