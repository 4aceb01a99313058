/*
 * Shows the spin history as a calendar card with the results below it. The screen reads the
 * history itself, so other screens can render it in their own place without props. Loading and
 * content share one navigation bar, which therefore stays put when the data arrives.
 */
import { Foundation } from '@frontend/design-system-core';
import { Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { useSpinGameHistory } from '@frontend/rewards-core';
import { GenericScreenError, RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { CalendarCardComponent } from '../../rewardsHub/spinToWin/CalendarCard';
import { useTranslation } from '../texts';
import { SpinResults } from './SpinResults';

/**
 * Going back leaves the route that renders the calendar, whichever that is.
 */
function CalendarNavBar() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return <RewardsScreen.NavBar onBack={goBack} title={t('spinGame.navbar.title')} />;
}

export const SpinGameCalendarLoading = () => (
  <RewardsScreen header={<CalendarNavBar />} spacingHorizontal={5} spacingTop={4}>
    <Skeleton style={{ height: 340, borderRadius: Foundation.borderRadius[7] }} />
  </RewardsScreen>
);

/** The customer’s days in the game. */
export function SpinGameCalendarScreen() {
  const { goBack } = useRewardsNavigation();
  const { data, isLoading } = useSpinGameHistory();
  // Tested before the data, so that a first load shows the placeholder and not the error.
  if (isLoading) return <SpinGameCalendarLoading />;
  if (!data) return <GenericScreenError onClose={goBack} />;
  return (
    <RewardsScreen
      header={<CalendarNavBar />}
      scrollable
      spacingHorizontal={5}
      spacingTop={4}
      testID="SpinGameCalendar"
    >
      <RewardsScreen.ScrollView>
        <CalendarCardComponent spinGameData={data} />
        <SpinResults {...data} />
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
