import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useReadProfile, useReadSettings } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { requestOptions } from '../operations/requestOptions';

const params = { options: requestOptions };

/** "US" until the account settings say otherwise, and for a visitor, who has none. */
export function useUserCountry({ enabled = true } = {}): string {
  const isCustomer = useSelector(isAuthenticatedSelector);
  const { data } = useReadSettings({ params, options: { enabled: enabled && isCustomer } });
  return data?.country ?? 'US';
}

/** Milliseconds since the epoch; 0 while unknown. */
export const useAccountCreationTime = (): number =>
  Number(useReadProfile({ params }).data?.created_time ?? 0) * 1000;
