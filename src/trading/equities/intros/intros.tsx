/*
 * Draws the introductions to stocks and to tokenized stocks, with one button that fits the
 * customer’s situation. Both exported screens look up the verification flow that is still required
 * and pass it with a start function to a shared layout, which decides between signing in,
 * browsing, waiting and starting. Where stock accounts aren’t offered, the stock introduction
 * gives way to a short notice.
 */
import { DollarCircle, PieChart, Shield, Wallet, Warning } from '@frontend/design-system-icons';
import { Stocks } from '@frontend/design-system-mobile-illustrations';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  tokenizedAssetsOnboardingFlowSelector,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { openRoute, useRootNavigation, useStartSignInFlow } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import { isAwaitingOffer, useIsEquitiesEnabled } from '../../../markets/markets';

import { useEquitiesOnboarding } from '../useEquitiesOnboarding';
import { useTranslation } from './texts';

/**
 * The place in the list ties an icon to its texts: Shield is third for EQUITIES and goes with
 * POINT_3, but first for HOLDEX and goes with POINT_1.
 */
const POINTS = {
  EQUITIES: [DollarCircle, PieChart, Shield],
  HOLDEX: [Shield, Wallet, Warning],
} as const;

interface StocksIntroProps {
  kind: keyof typeof POINTS;
  /** What stands between the customer and a trade. */
  flow: KycFlow | undefined;
  start: () => void;
  startText: string;
}

function StocksIntro({ kind, flow, start, startText }: StocksIntroProps) {
  const { t } = useTranslation();
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const { startSignInFlow: signIn } = useStartSignInFlow();
  const isChecked = flow?.status === 'pending' || flow?.status === 'processing';
  const browse = () => {
    const tab = kind === 'EQUITIES' ? 'stock' : 'tokenized_assets';
    openRoute('Explore', { filterType: 'all', tab });
  };

  // The order matters. A visitor may have no flow either, and would be sent to browse if the
  // sign-in check didn’t come first. No flow means nothing is left to fill in, and a flow under
  // check can’t be started again, so both lead to browsing, the latter under its own text.
  function choose() {
    if (!isSignedIn) return { text: t('STOCKS_INTRO.ACTION.SIGN_IN'), onPress: signIn };
    if (!flow) return { text: t('STOCKS_INTRO.ACTION.BROWSE'), onPress: browse };
    return isChecked
      ? { text: t('STOCKS_INTRO.ACTION.PENDING'), onPress: browse }
      : { text: startText, onPress: start };
  }
  const { text, onPress } = choose();
  return (
    <IntroScreen
      body={t(`STOCKS_INTRO.${kind}.BODY`)}
      confirmText={text}
      illustration={Stocks}
      onConfirm={onPress}
      points={POINTS[kind].map((icon, index) => {
        // The cast lets the text keys below be checked by type. It holds for three icons; a fourth
        // would need its own texts and a wider type.
        const number = (index + 1) as 1 | 2 | 3;
        return {
          icon,
          heading: t(`STOCKS_INTRO.${kind}.POINT_${number}_TITLE`),
          body: t(`STOCKS_INTRO.${kind}.POINT_${number}_BODY`),
        };
      })}
      testID={`StocksIntro-${kind}`}
      title={t(`STOCKS_INTRO.${kind}.TITLE`)}
    />
  );
}

/** A link can lead anybody here. */
function NoStocks() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <IntroScreen
      body={t('STOCKS_INTRO.UNAVAILABLE')}
      confirmText={t('COMMON.GOT_IT')}
      illustration={Stocks}
      onConfirm={navigation.goBack}
      testID="StocksIntro-UNAVAILABLE"
      title={t('STOCKS_INTRO.EQUITIES.TITLE')}
    />
  );
}

/** The application takes its place, so that its end leads back to what the customer wanted to buy. */
export function EquitiesIntro() {
  const { t } = useTranslation();
  const { nextRequiredFlow, startOnboarding } = useEquitiesOnboarding();
  const equities = useIsEquitiesEnabled();
  // An offer that is still awaited doesn’t count as a refusal. Otherwise a customer whose data is
  // late or failed to load would be told that stocks aren’t available to them.
  if (!equities.enabled && !isAwaitingOffer(equities)) return <NoStocks />;
  return (
    <StocksIntro
      flow={nextRequiredFlow}
      kind="EQUITIES"
      start={() => startOnboarding?.({ replace: true })}
      startText={t('STOCKS_INTRO.ACTION.APPLY')}
    />
  );
}

/**
 * An undefined flow never reaches navigateTo, because the shared layout offers browsing in that
 * case and calls start only for a flow that isn’t under check.
 */
export function TokenizedAssetsIntro() {
  const { t } = useTranslation();
  const flow = useSelector(tokenizedAssetsOnboardingFlowSelector);
  const { navigateTo } = useSchemaDrivenKycFlows();
  return (
    <StocksIntro
      flow={flow}
      kind="HOLDEX"
      start={() => navigateTo({ flow, replace: true })}
      startText={t('STOCKS_INTRO.ACTION.TEST')}
    />
  );
}
