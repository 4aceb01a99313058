/*
 * Shows the customer’s active and completed competitions in the dashboard’s page, with a skeleton
 * first and an error message if the data could not be had.
 */
import { useMyOverviewData } from '@frontend/rewards-core';
import { CompetitionsDashboardError, DashboardPage } from './DashboardPage';
import {
  YourCompetitions,
  YourCompetitionsLoading,
  type YourCompetitionsTabId,
} from './YourCompetitions';

export const MyOverviewLoading = () => <YourCompetitionsLoading />;

/** What the customer takes part in, or has. */
export function MyOverviewScreen({ initialSubTab }: { initialSubTab?: YourCompetitionsTabId }) {
  // What is left in the rest is passed whole to the page, which takes the refresh state and the
  // refetch from it.
  const { isLoading, isError, activeItems, completedItems, ...list } = useMyOverviewData();
  // No list is passed here, so a first load can’t be pulled.
  if (isLoading) {
    return (
      <DashboardPage>
        <MyOverviewLoading />
      </DashboardPage>
    );
  }
  return (
    <DashboardPage list={list}>
      {isError ? (
        <CompetitionsDashboardError selectedTab="myOverview" />
      ) : (
        <YourCompetitions
          activeItems={activeItems}
          completedItems={completedItems}
          initialTab={initialSubTab}
        />
      )}
    </DashboardPage>
  );
}
