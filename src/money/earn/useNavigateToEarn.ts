import { isHybridStrategy, useEarnStrategies } from '@frontend/earn-sdk';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useOptionalRoute, useRootNavigation } from '../../base/navigation';
import type { EarnTab } from './home/tabs';

/** Nothing while the earn screen can't be reached. */
export function useNavigateToEarn() {
  const openEarn = useOptionalRoute('EarnView');
  return openEarn && ((initialTab: EarnTab = 'autoEarn') => openEarn({ initialTab }));
}

export const useIsDefiEarnCardEnabled = () => useBooleanFlag('enableDefiEarnCard');

/** The way to an asset's on-chain vault. That of bitcoin is opened market by market. */
export function useNavigateToDeFiEarn({ asset }: { asset: string }) {
  const navigation = useRootNavigation();
  const openVault = useOptionalRoute('VaultIntroScreen');
  const isAssetGated = !useBooleanFlag('enableBtcVault') && asset === 'BTC';
  const { data } = useEarnStrategies({ enabled: !isAssetGated });
  const hasVault = data?.items.some(
    (strategy) => strategy.asset === asset && strategy.can_allocate && isHybridStrategy(strategy),
  );
  return {
    canNavigate: openVault !== undefined && hasVault === true && !isAssetGated,
    isAssetGated,
    navigateToDeFiEarn({ fromDeepLink = false } = {}): void {
      const params = { asset, fromDeepLink };
      // A link's own screen has nothing to come back to.
      if (fromDeepLink) navigation.popTo('VaultIntroScreen', params);
      else openVault?.(params);
    },
  };
}
