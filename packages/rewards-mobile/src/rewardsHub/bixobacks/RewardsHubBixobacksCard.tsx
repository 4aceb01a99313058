/*
 * Fills in the big card with the cash-back rate, an animation and one button that leads to the pay
 * app. It draws nothing until the rate's data is there.
 */
import { FloatingCash } from '@frontend/design-system-mobile-illustrations';
import { TransparentVideo } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedPercent } from '@frontend/formatting-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useBixobacks } from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { HERO_HEIGHT, HeroBackdrop, RewardsHubCardBig } from '../cardBig';
import { useTranslation } from '../texts';

/** Money back for paying with the maker's pay app. */
export function RewardsHubBixobacksCard() {
  const { t } = useTranslation();
  const { navigateToPayApp } = useRewardsNavigation().rewardsHub;
  const { data } = useBixobacks();
  // The formatter gets a fraction: a percentage of 5 becomes 0.05. Without data it gets undefined,
  // and the hook still runs because it stands before the early return.
  const rate = useFormattedPercent(data && Number(data.percentage) / 100, { decimals: 'flex' });
  // Serves as both label and tracked name, so the event carries the text in the customer's
  // language.
  const ctaName = t('rewardsHub.bixobacks.button');
  if (!data) return null;
  return (
    <RewardsHubCardBig.RewardsHubCardBigComponent
      background={<HeroBackdrop accent="gold" />}
      body={t('rewardsHub.bixobacks.body')}
      buttonsProps={[
        {
          // Tracking isn't awaited, so it can't hold up the navigation, which is skipped if the
          // app provides none.
          onPress() {
            void trackingPlan.rewardsHubClicked({ hubComponent: 'Bixobacks', ctaName });
            navigateToPayApp?.();
          },
          size: 'lg',
          text: ctaName,
          tone: 'neutral',
        },
      ]}
      height={HERO_HEIGHT}
      illustration={<TransparentVideo source={FloatingCash} width={188} />}
      title={t('rewardsHub.bixobacks.title', { rate })}
    />
  );
}
