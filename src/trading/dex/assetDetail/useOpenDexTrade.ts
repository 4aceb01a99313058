import { useLatestCallback } from '@frontend/hooks';
import { useRootNavigation } from '../../../base/navigation';
import { useCustomerCheck, useDexOnboarding } from '../../trade';

/** For customers who may trade. The first purchase begins with what is different on a chain. */
export function useOpenDexTrade(tokenId: string) {
  const navigation = useRootNavigation();
  const mayTrade = useCustomerCheck();
  const { shouldShowBuyFtue } = useDexOnboarding();
  const open = useLatestCallback((tradeType: 'buy' | 'sell') => {
    if (!mayTrade(() => open(tradeType))) return;
    if (tradeType === 'buy' && shouldShowBuyFtue) {
      navigation.navigate('DexBuyIntroSheet', { tokenId });
    } else {
      navigation.navigate('DexTrade', { screen: 'DexTradeDefine', params: { tradeType, tokenId } });
    }
  });
  return { buy: () => open('buy'), sell: () => open('sell') };
}
