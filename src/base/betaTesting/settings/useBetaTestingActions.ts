/*
 * Opens the beta sheet while beta testing is enabled and does nothing otherwise, so a caller can
 * wire up the action without a check of its own.
 */
import { useCallback } from 'react';
import { useRootNavigation } from '../../navigation';
import { useBetaTestingEnabled } from './useBetaTestingEnabled';

export const BETA_TESTING_BOTTOM_SHEET_ROUTE = 'BetaTestingBottomSheet';

export function useBetaTestingActions() {
  const navigation = useRootNavigation();
  const isEnabled = useBetaTestingEnabled();
  const openBetaTesting = useCallback(() => {
    if (isEnabled) navigation.navigate(BETA_TESTING_BOTTOM_SHEET_ROUTE);
  }, [navigation, isEnabled]);
  return { openBetaTesting };
}
