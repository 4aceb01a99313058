/**
 * Exports an empty object: French adds no futures texts here.
 */
export default {};
