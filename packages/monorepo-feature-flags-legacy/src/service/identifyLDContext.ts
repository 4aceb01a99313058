import { deviceInfo } from '@frontend/device-info';
import { getLogger } from '@frontend/logger';
import { DEFAULT_USER_DATA } from '@frontend/monorepo-tracking-legacy';
import { Platform } from 'react-native';
import type { LDUserContext } from './flagClient';
import { allFlagClients } from './flagClients';
import { onIdentifyFinish, onIdentifyStart } from './synchronization';

interface ExtraAttributes {
  user?: Record<string, unknown>;
  /** Attributes of the installed over-the-air update. */
  codePush?: Record<string, unknown>;
}

const logger = getLogger('feature-flags');

/** The order matters: a later attribute replaces an earlier one of the same name. */
function createContext(
  key: string | null | undefined,
  { user, codePush }: ExtraAttributes,
): LDUserContext {
  const {
    'Device ID': _id,
    'Device Model': _model,
    'System Name': _name,
    'System Version': _version,
    ...userData
  } = DEFAULT_USER_DATA;
  return {
    ...user,
    key: key ?? '',
    kind: 'user',
    anonymous: !key,
    ...codePush,
    ...userData,
    'Device OS': Platform.OS,
    'Device ID': deviceInfo.deviceIdHash,
    'Unique ID': deviceInfo.deviceIdHash,
    E2E: false,
  };
}

/** Asks every flag client for the values of a user, or of an anonymous one without a key. */
export async function identifyLDContext(
  key: string | null | undefined,
  extra: ExtraAttributes = {},
): Promise<void> {
  onIdentifyStart();
  try {
    const context = createContext(key, extra);
    await Promise.all(allFlagClients.map((client) => client.identify(context)));
    onIdentifyFinish('success');
  } catch (error) {
    logger.error('Configuration error', { extra: { error } });
    onIdentifyFinish('error');
  }
}
