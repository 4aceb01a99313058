/**
 * Exports an empty object: Spanish adds no futures texts here.
 */
export default {};
