/*
 * Explains what a fixed rate means before the customer goes on to allocate. The action to go on
 * with isn't among the route parameters: useFixedRateIntroScreen puts it into a gate before it
 * navigates here, and confirming runs it from there.
 */
import { Lock, Percentage } from '@frontend/design-system-icons';
import { Staking } from '@frontend/design-system-mobile-illustrations';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useCloseThen, useRouteParams } from '../../../base/navigation';
import { IntroScreen } from '../../../components/IntroScreen';
import { useTranslation } from '../gates/texts';
import {
  executeFixedRateOnConfirmCallback,
  saveFixedRateIntroDismissalPreference,
} from './useFixedRateIntroScreen';

/**
 * Each key is the middle of two text keys: RATE gives EARN.FIXED_RATE_INTRO.RATE.HEADING and the
 * BODY beside it.
 */
const POINTS = [
  { icon: Percentage, key: 'RATE' },
  { icon: Lock, key: 'LOCKED' },
] as const;

export function FixedRateIntroScreen() {
  const { t } = useTranslation();
  // It confirms only once, so nobody should come back to it.
  const closeThen = useCloseThen();
  const { maxApy } = useRouteParams<'FixedRateIntroScreen'>();
  // The parameter is in per cent and the formatter takes a fraction, so 5 becomes 0.05. The title
  // mentions the rate only when maxApy is above 0.
  const rate = usePercentFormatter()(maxApy / 100);
  return (
    <IntroScreen
      illustration={Staking}
      body={t('EARN.FIXED_RATE_INTRO.BODY')}
      confirmText={t('EARN.FIXED_RATE_INTRO.CTA')}
      onConfirm={() => closeThen(executeFixedRateOnConfirmCallback)}
      onSkipForGood={saveFixedRateIntroDismissalPreference}
      points={POINTS.map(({ icon, key }) => ({
        icon,
        heading: t(`EARN.FIXED_RATE_INTRO.${key}.HEADING`),
        body: t(`EARN.FIXED_RATE_INTRO.${key}.BODY`),
      }))}
      testID="FixedRateIntroScreen"
      title={
        maxApy > 0
          ? t('EARN.FIXED_RATE_INTRO.TITLE', { rate })
          : t('EARN.FIXED_RATE_INTRO.TITLE_WITHOUT_RATE')
      }
    />
  );
}
