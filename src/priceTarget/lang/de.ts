/**
 * Holds no German texts for price targets; the table is empty.
 */
export default {};
