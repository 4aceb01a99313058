/**
 * Exports an empty table, so it supplies no German texts.
 */
export default {};
