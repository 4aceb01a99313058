/**
 * Holds no texts, so loading Spanish yields an empty table.
 */
export default {};
