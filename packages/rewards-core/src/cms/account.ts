import { useReadProfile, useReadSettings } from '@frontend/zweb-internal-handlers';
import { requestOptions } from '../operations/requestOptions';

const params = { options: requestOptions };

/** "US" until the account settings say otherwise. */
export const useUserCountry = ({ enabled = true } = {}): string =>
  useReadSettings({ params, options: { enabled } }).data?.country ?? 'US';

/** Milliseconds since the epoch; 0 while unknown. */
export const useAccountCreationTime = (): number =>
  Number(useReadProfile({ params }).data?.created_time ?? 0) * 1000;
