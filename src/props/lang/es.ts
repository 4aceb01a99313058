/**
 * Holds no Spanish texts for props; the table is empty.
 */
export default {};
