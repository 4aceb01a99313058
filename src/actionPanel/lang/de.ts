/**
 * The action panel brings no German texts of its own.
 */
export default {};
