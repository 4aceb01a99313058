// Part of the start, since any feature may show something of the rewards.
import { VORLAN_URL } from '@frontend/app-core';
import { getAppVersion } from '@frontend/device-info';
import { openApp } from '@frontend/linking';
import { setRewardsCoreModuleConfig } from '@frontend/rewards-core';
import { setRewardsNavigation } from '@frontend/rewards-mobile';
import { CommonActions, StackActions } from '@react-navigation/native';
import { isDev, isUat } from '../../base/config';
import { openRoute } from '../../base/navigation';

import { openIncentiveDetails } from './incentives/openIncentiveDetails';
import { navigateToRecurringBuyOrder } from './navigateToRecurringBuyOrder';

/**
 * Expo puts EXPO_PUBLIC_ variables in place at build time, and only where the full name is written
 * out as here; a computed name would find nothing.
 */
const accessId = process.env.EXPO_PUBLIC_CONTENT_UAT_ACCESS_ID;
const accessSecret = process.env.EXPO_PUBLIC_CONTENT_UAT_ACCESS_SECRET;

// Runs on import. The two headers go together: with just one of the values set, none is sent. The
// host falls back to VORLAN_URL when its variable is unset or empty.
setRewardsCoreModuleConfig({
  isUatEnv: isUat,
  isDev,
  appVersion: getAppVersion(),
  CFHeaders:
    accessId && accessSecret
      ? { 'CF-Access-Client-Id': accessId, 'CF-Access-Client-Secret': accessSecret }
      : {},
  cmsUatHost: process.env.EXPO_PUBLIC_CONTENT_UAT_URL || VORLAN_URL,
});

// Adds to the default functions: a name not listed here keeps its default, so navigateToReferrals
// still works. Most entries ignore the navigator and go through openRoute. The spin game needs it,
// because the current route decides: from Home, SpinGamePrimer a replace leaves Home, SpinGame,
// and going back leads to Home.
setRewardsNavigation({
  rewardsHub: {
    navigateToCompleted: () => openRoute('RewardsHubCompleted'),
    navigateToPayApp: () => void openApp('vorlan-pay'),
  },
  incentives: {
    // The arguments change places: openIncentiveDetails takes the type first, then the id.
    navigateToIncentiveDetails: (_navigator, { incentiveId, incentiveType }) =>
      openIncentiveDetails(incentiveType, incentiveId),
    // The caller gives no type, so it is fixed here.
    navigateToTradingCompetitionDetails: (_navigator, { incentiveId }) =>
      openIncentiveDetails('tradingCompetition', incentiveId),
    navigateToLossProtectionAssetSelection: () =>
      openRoute('Trade', { screen: 'LossProtectionAssetSelection' }),
    navigateToDepositCrypto: () =>
      openRoute('FundingModal', { screen: 'DeeplinkFunding', params: {} }),
    // Opens the same screen as the crypto deposit; isDefaultFiat alone makes the difference.
    navigateToDepositCash: () =>
      openRoute('FundingModal', { screen: 'DeeplinkFunding', params: { isDefaultFiat: true } }),
  },
  spinToWin: {
    // Whoever has played goes back past the introduction.
    navigateToSpinGameScreen: (navigator) =>
      navigator.dispatch(({ routes, index }) =>
        routes[index]?.name === 'SpinGamePrimer'
          ? StackActions.replace('SpinGame')
          : CommonActions.navigate('SpinGame'),
      ),
    // Like navigateToPayApp, this and the next entry open the other app without naming a screen in
    // it.
    navigateToBixoPayFtueIntro: () => void openApp('vorlan-pay'),
    navigateToBixoSend: () => void openApp('vorlan-pay'),
    // The route calls this parameter asset, not assetName.
    navigateToAirdropDetails: (_navigator, { assetName }) =>
      openRoute('AirdropDetails', { asset: assetName }),
    navigateToRecurringBuyOrder,
    navigateToTfaPromotion: () => openRoute('OnboardingTfaPromotionRouter'),
    navigateToCustomOrderIntro: () =>
      openRoute('Trade', { tradeType: 'buy', preselectCustomOrder: true }),
    // The sheet reads the balances itself.
    navigateToDustSweepingSheet: () => openRoute('DustSweep'),
  },
});
