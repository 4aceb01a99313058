/**
 * The action panel brings no French texts of its own.
 */
export default {};
