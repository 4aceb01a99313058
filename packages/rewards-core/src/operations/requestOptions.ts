/**
 * Names this package in a header of the requests it starts.
 */
export const requestOptions = { headers: { 'x-initiated-through': '@frontend/rewards-core' } };
