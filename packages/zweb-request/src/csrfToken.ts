const ENCRYPTED_SLICE_KEY = 'persist:authenticationEncrypted';

/** The persistence layer keeps each field of a slice as a JSON text of its own. */
export function getCsrfAuthTokenFromStoredMetadata(
  metadata: Record<string, string>,
): string | null {
  const stored = metadata[ENCRYPTED_SLICE_KEY];
  const slice: { csrfAuthToken?: string } = stored ? JSON.parse(stored) : {};
  return slice.csrfAuthToken ? JSON.parse(slice.csrfAuthToken) : null;
}
