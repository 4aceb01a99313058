/*
 * Gives the handlers that start a trade in one token. A sale goes straight to the form, while a
 * purchase passes through the intro sheet for as long as the onboarding asks for it.
 */
import { useRootNavigation } from '../../navigation';
import { useDexOnboarding } from '../../trade/context/useDexOnboarding';

/** The first purchase begins with what is different on a chain. */
export function useOpenDexTrade(tokenId: string) {
  const navigation = useRootNavigation();
  const { shouldShowBuyFtue } = useDexOnboarding();
  const open = (tradeType: 'buy' | 'sell') =>
    navigation.navigate('DexTrade', { screen: 'DexTradeDefine', params: { tradeType, tokenId } });
  return {
    buy: () =>
      shouldShowBuyFtue ? navigation.navigate('DexBuyIntroSheet', { tokenId }) : open('buy'),
    sell: () => open('sell'),
  };
}
