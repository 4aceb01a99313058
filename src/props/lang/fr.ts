/**
 * Holds no French texts for props; the table is empty.
 */
export default {};
