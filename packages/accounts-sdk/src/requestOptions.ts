/** Names this package in its requests. */
export const requestOptions = { headers: { 'x-initiated-through': '@frontend/accounts-sdk' } };
