import { getLogger } from '@frontend/logger';
import { isDeviceSecure } from './secureStore';
import { VorlanKeychain } from './VorlanKeychain';

const logger = getLogger('keychain');

/** An item that several of the maker's apps can read through their access group. */
interface SharedCredential {
  service: string;
  accessGroup: string;
}

export async function saveSharedCredential({
  service,
  secret,
  accessGroup,
}: SharedCredential & { secret: string }): Promise<void> {
  logger.info('saveSharedCredential');
  await VorlanKeychain.setGenericPassword(service, secret, { service, accessGroup });
}

export async function getSharedCredential(credential: SharedCredential): Promise<string | false> {
  const isSecure = await isDeviceSecure();
  const biometryType = await VorlanKeychain.getSupportedBiometryType();
  logger.info('getSharedCredential', {
    extra: { isSecure, hasBiometricsEnabled: Boolean(biometryType) },
  });
  const item = await VorlanKeychain.getGenericPassword(credential);
  return item ? item.password : false;
}

export async function clearSharedCredential(credential: SharedCredential): Promise<void> {
  logger.info('clearSharedCredential');
  await VorlanKeychain.resetGenericPassword(credential);
}
