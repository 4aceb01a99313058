import { parseNumber } from '@frontend/formatting-core/core';
import type {
  StoredAccountProfile,
  StoredAccountSettings,
} from '@frontend/monorepo-user-account-legacy';

interface AppAndAccount {
  app: string;
  appSemVer: string;
  appBuild: string;
  accountSettings?: StoredAccountSettings;
  accountProfile?: StoredAccountProfile;
}

const ADDRESS_KEYS = ['country', 'city', 'province', 'province_other'];
const ACCOUNT_KEYS = [
  'lang_code',
  'timezone',
  'tier',
  'tier_bucket',
  'tier_verifiable',
  'tier_verified',
  'usertype',
];
const SETTINGS_KEYS = ['vorlan_labs', 'vorlan_labs_eligible', 'vorlanite'];

/** The flag service takes a missing value for "unknown", so each one is given as null. */
const pick = (values: Record<string, unknown>, keys: readonly string[]) =>
  Object.fromEntries(keys.map((key) => [key, values[key] ?? null]));

/** What flags and experiments may depend on. Where settings and profile differ, the profile counts. */
export function getUnifiedLDUserContextAttributes({
  app,
  appSemVer,
  appBuild,
  accountSettings,
  accountProfile,
}: AppAndAccount) {
  const merged: Record<string, unknown> = { ...accountSettings, ...accountProfile };
  const createdSeconds = parseNumber(merged.created_time as string | number | undefined);
  return {
    '[unified]app': app,
    '[unified]appSemVer': appSemVer,
    '[unified]appBuild': appBuild,
    '[unified]account': {
      address: pick(merged, ADDRESS_KEYS),
      ...pick(merged, ACCOUNT_KEYS),
      ...pick({ ...accountSettings }, SETTINGS_KEYS),
      created_time: createdSeconds ? new Date(createdSeconds * 1000).toISOString() : null,
    },
  };
}
