/*
 * Lists the competitions that are open to the customer at the current time, within the dashboard’s
 * page. Loading shows skeletons, and an error takes the place of the list but leaves pulling to
 * refresh in place.
 */
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import {
  filterActiveEnrolledCompetitions,
  filterOpenCompetitions,
  useCompetitionsListData,
} from '@frontend/rewards-core';
import { useTranslation } from '../texts';
import { CompetitionsDashboardError, DashboardPage } from './DashboardPage';
import { CompetitionCardSkeletons, CompetitionCards } from './YourCompetitions';

/** What the customer can still join. */
export function OpenCompetitionsScreen() {
  const { t } = useTranslation();
  const { data, isLoading, isError, ...list } = useCompetitionsListData();
  const now = useNow();
  if (isLoading) {
    return (
      <DashboardPage>
        <CompetitionCardSkeletons />
      </DashboardPage>
    );
  }
  const open = filterOpenCompetitions(data, now);
  // The reason for an empty list decides the text: with an active competition already joined it is
  // this tab’s own, and without one it is the text that the top players’ tab uses too.
  const emptyText =
    filterActiveEnrolledCompetitions(data, now).length > 0
      ? t('competitions.dashboard.openCompetitions.empty')
      : t('competitions.dashboard.topPlayers.empty');
  const content =
    open.length > 0 ? <CompetitionCards data={open} /> : <StateMessage body={emptyText} flex />;
  return (
    <DashboardPage list={list}>
      {isError ? <CompetitionsDashboardError selectedTab="openCompetitions" /> : content}
    </DashboardPage>
  );
}
