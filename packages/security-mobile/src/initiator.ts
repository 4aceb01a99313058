/** Names the package behind a request, for the backend's statistics. */
export const initiatedThrough = (initiator: string) => ({
  headers: { 'x-initiated-through': initiator },
});

export const INITIATOR = '@frontend/security-mobile';

/** Goes with every request of this package. */
export const requestOptions = initiatedThrough(INITIATOR);
