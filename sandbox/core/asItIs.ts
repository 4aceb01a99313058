/** The header of a request that is answered as things are, however unkind the backend is. */
export const AS_IT_IS = 'x-as-it-is';
