/*
 * Gives buttons one callback that picks between the stock account application, the notice about a
 * transfer under review, and the first step of a new transfer, in that order.
 */
import { StackActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useIsEquitiesEnabled } from '../../../markets/markets';

import { useEquitiesOnboarding } from '../useEquitiesOnboarding';
import { useHasAcatsTransfers } from './useHasAcatsTransfers';

const FIRST_STEP = { screen: 'EquitiesAcatsSelectBroker' } as const;

/** The way into a transfer from another broker, for every button that offers one. */
export function useTransferInNavigation() {
  const navigation = useRootNavigation();
  const { canTrade, isLoading } = useIsEquitiesEnabled();
  const { startOnboarding } = useEquitiesOnboarding();
  const hasAcatsTransfers = useHasAcatsTransfers();
  const navigateToTransferIn = useCallback(
    ({ shouldReplace = false }: { shouldReplace?: boolean } = {}) => {
      // While the account is loading, canTrade is no answer yet and this step is passed over, so a
      // button should wait for isLoading, as EquitiesTransfer does.
      if (!canTrade && !isLoading && startOnboarding) return startOnboarding();
      if (hasAcatsTransfers) return navigation.navigate('EquitiesAcatsTransferUnderReviewPanel');
      const open = shouldReplace ? StackActions.replace : StackActions.push;
      navigation.dispatch(open('EquitiesAcatsStack', FIRST_STEP));
    },
    [canTrade, isLoading, startOnboarding, hasAcatsTransfers, navigation],
  );
  return { navigateToTransferIn };
}
