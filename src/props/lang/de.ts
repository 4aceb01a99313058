/**
 * Holds no German texts for props; the table is empty.
 */
export default {};
