/*
 * Explains on-chain tokens before a first purchase and then leads to the buy form for the token in
 * the route.
 */
import { Chain } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useDexOnboarding } from '../../trade';

import { useTranslation } from '../texts';

/** Before the first purchase: what is different from a coin that the exchange lists. */
export function DexBuyIntroSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { tokenId } = useRouteParams<'DexBuyIntroSheet'>();
  const { acceptBuyFtue } = useDexOnboarding();
  // Acceptance is recorded on the button press, before navigating, so closing the sheet another
  // way doesn't pass through here. The tokenId travels on to the nested define screen.
  function goOn() {
    acceptBuyFtue();
    navigation.navigate('DexTrade', {
      screen: 'DexTradeDefine',
      params: { tradeType: 'buy', tokenId },
    });
  }
  return (
    <InfoSheet
      actions={[{ text: t('DEX.INTRO.CONTINUE'), onPress: goOn }]}
      body={t('DEX.INTRO.BODY')}
      icon={Chain}
      testID="DexBuyIntro"
      title={t('DEX.INTRO.TITLE')}
    />
  );
}
