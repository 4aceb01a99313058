import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useUserPreferences } from '@frontend/user-preferences';
import { useSelector } from 'react-redux';

export function useHasTradedFutures(isAsked: boolean) {
  const enabled = useSelector(isAuthenticatedSelector) && isAsked;
  const { data, isLoading, isError } = useUserPreferences({ options: { enabled } });
  return { data: data && data.has_traded_futures?.value === true, isLoading, isError };
}
