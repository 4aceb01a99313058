import type { ReactNode } from 'react';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useTranslation } from '../texts';

/** The slot holds the app’s tab navigator, with the three tabs below their bar. */
export function CompetitionsDashboardScreen({
  tabsNavigatorSlot,
}: {
  tabsNavigatorSlot: ReactNode;
}) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return (
    <RewardsScreen
      bottomPadding={false}
      header={<RewardsScreen.NavBar onBack={goBack} title={t('competitions.dashboard.title')} />}
      testID="CompetitionsDashboard"
    >
      {tabsNavigatorSlot}
    </RewardsScreen>
  );
}
