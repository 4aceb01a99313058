/**
 * Exports an empty object: German adds no futures texts here.
 */
export default {};
