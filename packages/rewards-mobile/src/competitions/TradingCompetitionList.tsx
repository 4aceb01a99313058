/*
 * Shows the trading competitions as a list of small cards, or the screen that stands in for it
 * while loading, after an error or without any. The incentives are asked for by plan type and
 * under a feature flag. The list and its empty state share one frame with a button to the
 * competitions dashboard, while the loading state has a plainer frame of its own.
 */
import { Trophy } from '@frontend/design-system-icons';
import { Steps } from '@frontend/design-system-mobile-illustrations';
import { IconButton, Layout, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { ReactNode } from 'react';
import { GenericScreenError, RewardsScreen } from '../components';
import { useUserIncentiveList } from '../incentives/useUserIncentiveList';
import { useRewardsNavigation } from '../navigation';
import { RewardsHubCardSmallSkeleton } from '../rewardsHub/cards';
import { IncentiveOfferTradingCompetitionSmallCard } from '../rewardsHub/incentives/tradingCompetition';
import { useTranslation } from './texts';
import { useScreenNavBarProps } from './useScreenNavBarProps';

/**
 * Kept outside the component, so that each render passes the same object to the hook.
 */
const QUERY = { plan_types: ['trading_challenge'] };

/**
 * Both hooks’ results and the nav bar’s props are read on each render. The spread in the header
 * calls a hook as well, so it must not become conditional.
 */
function ListFrame({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const { competitions } = useRewardsNavigation();
  return (
    <RewardsScreen
      header={
        <RewardsScreen.NavBar
          {...useScreenNavBarProps()}
          headerRight={
            <IconButton
              accessibilityLabel={t('tradingCompetitionList.mine')}
              emphasis="none"
              icon={Trophy}
              onPress={competitions.navigateToCompetitionsDashboard}
              size="md"
              tone="neutral"
            />
          }
        />
      }
      scrollable
      spacingHorizontal={5}
      spacingTop={4}
    >
      <RewardsScreen.ScrollView>{children}</RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

/**
 * It has neither the trophy button nor a scroll view, as there are just three placeholders to see.
 */
export const TradingCompetitionListLoading = () => (
  <RewardsScreen
    header={<RewardsScreen.NavBar {...useScreenNavBarProps()} />}
    spacingHorizontal={5}
    spacingTop={4}
  >
    <Layout gap={4}>
      <RewardsHubCardSmallSkeleton />
      <RewardsHubCardSmallSkeleton />
      <RewardsHubCardSmallSkeleton />
    </Layout>
  </RewardsScreen>
);

export function TradingCompetitionListEmpty() {
  const { t } = useTranslation();
  return (
    <ListFrame>
      <StateMessage
        body={t('tradingCompetitionList.empty.body')}
        illustration={Steps}
        size="screen"
        title={t('tradingCompetitionList.empty.title')}
      />
    </ListFrame>
  );
}

/** Every competition, whether the customer takes part or not. */
export function TradingCompetitionList() {
  const { goBack } = useRewardsNavigation();
  const { data, error, isEnabled, isLoading } = useUserIncentiveList(
    useBooleanFlag('rewardsHubTradingCompetitionsEnabled'),
    QUERY,
  );
  // The order matters: loading comes first, so that neither an error nor an empty list flashes up
  // before there is an answer.
  if (isLoading) return <TradingCompetitionListLoading />;
  // A flag that is off ends here as well, so that a customer who gets to this screen regardless
  // sees an error that can be closed, not an empty list.
  if (error || !isEnabled) return <GenericScreenError onClose={goBack} />;
  if (data.length === 0) return <TradingCompetitionListEmpty />;
  return (
    <ListFrame>
      <Layout gap={4}>
        {data.map(({ name }) => (
          <IncentiveOfferTradingCompetitionSmallCard incentiveId={name} key={name} />
        ))}
      </Layout>
    </ListFrame>
  );
}
