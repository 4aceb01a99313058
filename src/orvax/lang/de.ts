/**
 * Empty, so German adds no texts of its own here.
 */
export default {};
