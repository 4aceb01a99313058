import type { SecureItem } from './secureStore';

// Browsers have no keychain, and their storage is open to every script of the page: secrets live
// as long as the page does.
const items = new Map<string, string>();

const keyOf = ({ service, accessGroup }: SecureItem) => `${accessGroup ?? ''}/${service}`;

export async function setSecureItem(item: SecureItem, value: string): Promise<void> {
  items.set(keyOf(item), value);
}

export async function getSecureItem(item: SecureItem): Promise<string | null> {
  return items.get(keyOf(item)) ?? null;
}

export async function removeSecureItem(item: SecureItem): Promise<void> {
  items.delete(keyOf(item));
}

/** Browsers ask for nobody: what they hold goes with the page. */
export const setOwnersItem = setSecureItem;
export const getOwnersItem = getSecureItem;
export async function confirmOwner(): Promise<void> {}

/** The browser profile stands behind the lock of the computer or phone that it runs on. */
export const isDeviceSecure = async (): Promise<boolean> => true;
export const getSupportedBiometryType = async (): Promise<string | null> => null;
