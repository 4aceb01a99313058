/*
 * Opens the buy flow with the first-buy amount filled in, once the cached payment methods have
 * been refreshed, and sends a success to the onboarding's own screen.
 */
import { instantMethodsCacheKeys, operationKeyPrefix } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { type TradeEntryAsset, useTradeCallbacks } from '../../../trading/trade';
import { useFirstBuy } from './useFirstBuy';

export function useNavigateToBuyFlow({ receiveAsset }: { receiveAsset: TradeEntryAsset }) {
  const queryClient = useQueryClient();
  const { buy } = useTradeCallbacks(receiveAsset);
  const { prefill } = useFirstBuy(receiveAsset);

  async function navigateToBuyFlow(interval?: string) {
    // What was read before the verification, or before a bank was linked, offers too little.
    await queryClient.invalidateQueries({
      queryKey: operationKeyPrefix(instantMethodsCacheKeys()),
    });
    // Only 'weekly' preselects an interval; for 'once' or none, spreading false adds no key.
    buy({
      ...prefill,
      ...(interval === 'weekly' && { preselectRecurringOrderInterval: 'week' }),
      UNSAFE_handleSuccessNavigate(navigation, params) {
        // Drops the buy flow's screens first, so that closing the success screen leads to the home
        // tabs and not back into the trade.
        navigation.popTo('HomeTabs');
        navigation.navigate('OnboardingTradeSuccess', params);
      },
    });
  }
  return { navigateToBuyFlow };
}
