import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useOptionalRoute } from '../navigation';

/** Nothing while the earn screen can't be reached. */
export function useNavigateToEarn() {
  const openEarn = useOptionalRoute('EarnView');
  return openEarn && ((initialTab = 'autoEarn') => openEarn({ initialTab }));
}

export const useIsDefiEarnCardEnabled = () => useBooleanFlag('enableDefiEarnCard');

/** The way to an asset's on-chain vault. That of bitcoin is opened market by market. */
export function useNavigateToDeFiEarn({ asset }: { asset: string }) {
  const openVault = useOptionalRoute('VaultIntroScreen');
  const isAssetGated = !useBooleanFlag('enableBtcVault') && asset === 'BTC';
  return {
    canNavigate: openVault !== undefined && !isAssetGated,
    isAssetGated,
    navigateToDeFiEarn: ({ fromDeepLink = false } = {}) => openVault?.({ asset, fromDeepLink }),
  };
}
