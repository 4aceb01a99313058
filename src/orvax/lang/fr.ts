/**
 * Empty, so French adds no texts of its own here.
 */
export default {};
