/**
 * Exports an empty table, so it adds no German texts.
 */
export default {};
