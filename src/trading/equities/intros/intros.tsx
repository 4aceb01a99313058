import { DollarCircle, PieChart, Shield, Wallet, Warning } from '@frontend/design-system-icons';
import { Stocks } from '@frontend/design-system-mobile-illustrations';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  tokenizedAssetsOnboardingFlowSelector,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { openRoute, useStartSignInFlow } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import { useIsEquitiesEnabled } from '../../../markets/markets';

import { useEquitiesOnboarding } from '../useEquitiesOnboarding';
import { useTranslation } from './texts';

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
  /** There is nothing that the customer could do to buy any. */
  isUnavailable?: boolean;
}

function StocksIntro({ kind, flow, start, startText, isUnavailable }: StocksIntroProps) {
  const { t } = useTranslation();
  const isSignedIn = useSelector(isAuthenticatedSelector);
  const { startSignInFlow: signIn } = useStartSignInFlow();
  const isChecked = flow?.status === 'pending' || flow?.status === 'processing';
  const browse = () => {
    const tab = kind === 'EQUITIES' ? 'stock' : 'tokenized_assets';
    openRoute('Explore', { filterType: 'all', tab });
  };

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
        const number = (index + 1) as 1 | 2 | 3;
        return {
          icon,
          heading: t(`STOCKS_INTRO.${kind}.POINT_${number}_TITLE`),
          body: t(`STOCKS_INTRO.${kind}.POINT_${number}_BODY`),
        };
      })}
      testID={`StocksIntro-${kind}`}
      title={t(`STOCKS_INTRO.${kind}.TITLE`)}
    >
      {isUnavailable && <Notification text={t('STOCKS_INTRO.UNAVAILABLE')} tone="warning" />}
    </IntroScreen>
  );
}

/** The application takes its place, so that its end leads back to what the customer wanted to buy. */
export function EquitiesIntro() {
  const { t } = useTranslation();
  const { isComplete, isLoading, nextRequiredFlow, startOnboarding } = useEquitiesOnboarding();
  const { canOnboard } = useIsEquitiesEnabled();
  return (
    <StocksIntro
      flow={nextRequiredFlow}
      isUnavailable={canOnboard && !isLoading && isComplete}
      kind="EQUITIES"
      start={() => startOnboarding?.({ replace: true })}
      startText={t('STOCKS_INTRO.ACTION.APPLY')}
    />
  );
}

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
