import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';

export interface SecureItem {
  service: string;
  accessGroup?: string;
}

const toOptions = ({ service, accessGroup }: SecureItem): SecureStore.SecureStoreOptions => ({
  keychainService: service,
  accessGroup,
  keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
});

export const setSecureItem = (item: SecureItem, value: string) =>
  SecureStore.setItemAsync(item.service, value, toOptions(item));

export const getSecureItem = (item: SecureItem) =>
  SecureStore.getItemAsync(item.service, toOptions(item));

/** What the system's own prompt says: a name reads the same in every language. */
const PROMPT = 'Vorlan';
/** Marks what the keychain itself gives only for the owner's face or finger. */
const BOUND = 'bound:';

/** Both platforms tell it in words only. The code is the one that Android has for it. */
function nameCancellation(error: unknown): never {
  const isCancelled = error instanceof Error && /cancell?ed/i.test(error.message);
  throw isCancelled ? new Error('The owner has cancelled (code: 10)', { cause: error }) : error;
}

/** Android never answers a prompt that it is asked for while the app is in the background. */
function waitUntilInFront(): Promise<void> {
  return new Promise((resolve) => {
    if (AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
}

/** Android asks for the owner here already. */
export async function setOwnersItem(item: SecureItem, value: string): Promise<void> {
  if (!SecureStore.canUseBiometricAuthentication()) return setSecureItem(item, value);
  await waitUntilInFront();
  const options = { requireAuthentication: true, authenticationPrompt: PROMPT };
  await SecureStore.setItemAsync(item.service, BOUND + value, {
    ...toOptions(item),
    ...options,
  }).catch(nameCancellation);
}

/** Rejects unless the device's owner shows a face or a finger, or types the device's passcode. */
export async function confirmOwner(): Promise<void> {
  await waitUntilInFront();
  const answer = await LocalAuthentication.authenticateAsync({ promptMessage: PROMPT });
  if (!answer.success) throw new Error(`The owner was not confirmed: ${answer.error} (code: 10)`);
}

/** Asks for the owner's face or finger, or else for the device's passcode, where it has one. */
export async function getOwnersItem(item: SecureItem): Promise<string | null> {
  await waitUntilInFront();
  const options = { ...toOptions(item), authenticationPrompt: PROMPT };
  const value = await SecureStore.getItemAsync(item.service, options).catch(nameCancellation);
  if (value?.startsWith(BOUND)) return value.slice(BOUND.length);
  if (value === null || !(await isDeviceSecure())) return value;
  await confirmOwner();
  return value;
}

export const removeSecureItem = (item: SecureItem) =>
  SecureStore.deleteItemAsync(item.service, toOptions(item));

export async function isDeviceSecure(): Promise<boolean> {
  const level = await LocalAuthentication.getEnrolledLevelAsync();
  return level !== LocalAuthentication.SecurityLevel.NONE;
}

export async function getSupportedBiometryType(): Promise<string | null> {
  const [type] = await LocalAuthentication.supportedAuthenticationTypesAsync();
  return type === undefined ? null : (LocalAuthentication.AuthenticationType[type] ?? null);
}
