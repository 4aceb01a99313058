/**
 * Empty, so Spanish adds no texts of its own here.
 */
export default {};
