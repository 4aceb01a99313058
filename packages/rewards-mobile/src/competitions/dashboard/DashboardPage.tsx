/*
 * Gives the dashboard’s tabs their common page, which scrolls and can be pulled to refresh, and
 * the message they show when loading has failed. A tab passes its list’s refresh state and refetch
 * to the page, and puts either its content or the error inside. The error thus stays within the
 * page, where pulling can try again.
 */
import { Robot } from '@frontend/design-system-icons';
import {
  CircleIcon,
  Layout,
  type LayoutProps,
  PullToRefresh,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { usePullToRefresh } from '@frontend/hooks';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RewardsScreen } from '../../components';
import { useTranslation } from '../texts';
import type { CompetitionsDashboardTabId } from './CompetitionsDashboardTabs';

interface DashboardPageProps {
  /** Without it, there is nothing to pull for. */
  list?: { isRefreshing: boolean; refetch: () => Promise<void> };
  children: ReactNode;
}

/** A tab's content, at least as high as the screen. */
export function DashboardPage({ list, children }: DashboardPageProps) {
  // The hook runs even without a list, and then has nothing to refetch. The control itself is left
  // out below in that case.
  const pull = usePullToRefresh(() => list?.refetch(), list?.isRefreshing);
  return (
    <RewardsScreen hasSafeArea={false} scrollable spacingHorizontal={5} spacingTop={3}>
      <RewardsScreen.ScrollView
        contentContainerStyle={styles.content}
        // A page of figures has nothing else that could be focused, to scroll by keyboard.
        tabIndex={0}
        refreshControl={list && <PullToRefresh {...pull} />}
      >
        {children}
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

interface CompetitionsDashboardErrorProps extends Omit<LayoutProps, 'children'> {
  selectedTab: CompetitionsDashboardTabId;
}

/**
 * The type ties each tab to the key of its own name, so a missing tab or a title swapped with
 * another’s does not compile.
 */
const TITLES: Record<
  CompetitionsDashboardTabId,
  `competitions.dashboard.error.${CompetitionsDashboardTabId}`
> = {
  myOverview: 'competitions.dashboard.error.myOverview',
  openCompetitions: 'competitions.dashboard.error.openCompetitions',
  topPlayers: 'competitions.dashboard.error.topPlayers',
};

/**
 * The caller’s layout props are spread last and win over the defaults, such as the centring.
 */
export function CompetitionsDashboardError({
  selectedTab,
  ...layout
}: CompetitionsDashboardErrorProps) {
  const { t } = useTranslation();
  const title = TITLES[selectedTab];
  return (
    <Layout align="center" flex gap={4} justify="center" {...layout}>
      <CircleIcon emphasis="low" icon={Robot} size="md" tone="neutral" />
      {title && (
        <Text accessibilityRole="header" textAlign="center" type="heading6">
          {t(title)}
        </Text>
      )}
      <Text textAlign="center" tone="neutral" type="body2">
        {t('competitions.dashboard.error.tryAgainLater')}
      </Text>
    </Layout>
  );
}

/**
 * Growing lets short content fill the screen, so that a message with flex can sit in its middle.
 * Longer content still extends past it and scrolls.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
