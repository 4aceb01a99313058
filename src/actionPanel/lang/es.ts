/**
 * The action panel brings no Spanish texts of its own.
 */
export default {};
