import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';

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
