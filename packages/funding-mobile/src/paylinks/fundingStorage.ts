import { createSecretStorage } from '@frontend/keychain';

/** Encrypted, since a paylink may be enough to claim its transfer. */
export const fundingStorage = createSecretStorage('funding');
