/*
 * Shows the customer’s competitions under a heading, split into active and completed by a pair of
 * tabs. The outermost component holds the selected tab and derives the rest from it and the two
 * lists: which cards to show, whether there are tabs at all, and which empty message fits. The
 * card list and its skeletons are also used by the tab of open competitions. The loading state
 * repeats the same heading and cards, so that little moves when the data arrives.
 */
import {
  Button,
  Card,
  Container,
  Layout,
  Skeleton,
  Tabs,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { IncentivePlan } from '@frontend/rewards-core';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRewardsNavigation } from '../../navigation';
import { COMPETITION_TITLE_TYPE, CompetitionCard } from '../card/CompetitionCard';
import { useTranslation } from '../texts';

export type YourCompetitionsTabId = 'active' | 'completed';
export type YourCompetitionsEmptyVariant = 'explore' | 'completed';

/**
 * Shared by the loaded and the loading state. The children are the tabs, which wrap below the
 * title where the line is too short.
 */
function Heading({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={3} horizontal justify="between" wrap>
      <Text accessibilityRole="header" flexShrink={1} type="heading6">
        {t('competitions.dashboard.myOverview.yourCompetitions')}
      </Text>
      {children}
    </Layout>
  );
}

interface YourCompetitionsTabsProps {
  activeCount: number;
  selectedTab: YourCompetitionsTabId;
  onChange: (tab: YourCompetitionsTabId) => void;
  tabsVisible: boolean;
}

/**
 * The heading stays when the tabs are hidden. The count of active competitions is a badge on its
 * tab, left out at zero.
 */
export function YourCompetitionsTabs({
  activeCount,
  selectedTab,
  onChange,
  tabsVisible,
}: YourCompetitionsTabsProps) {
  const { t } = useTranslation();
  return (
    <Heading>
      {tabsVisible && (
        <View style={styles.tabs}>
          <Tabs
            onChange={onChange}
            scrollEnabled={false}
            selectedTabId={selectedTab}
            size="sm"
            tabs={[
              {
                id: 'active',
                label: t('competitions.dashboard.myOverview.tabs.active'),
                badgeEnd: activeCount > 0 ? { text: `${activeCount}`, tone: 'neutral' } : undefined,
              },
              { id: 'completed', label: t('competitions.dashboard.myOverview.tabs.completed') },
            ]}
          />
        </View>
      )}
    </Heading>
  );
}

/**
 * The explore variant comes with a button, which switches the dashboard to its open competitions.
 * The completed one is just a text, as there is nothing to do about it there.
 */
export function YourCompetitionsListEmpty({ variant }: { variant: YourCompetitionsEmptyVariant }) {
  const { t } = useTranslation();
  const { competitions } = useRewardsNavigation();
  const isOffer = variant === 'explore';
  return (
    <Layout align="center" flex gap={2} horizontal justify="center">
      <Text tone="neutral" type="body2">
        {isOffer
          ? t('competitions.dashboard.myOverview.list.empty.explore.nothingHereYet')
          : t('competitions.dashboard.myOverview.list.empty.completed')}
      </Text>
      {isOffer && (
        <Button
          emphasis="none"
          onPress={() => competitions._navigateToCompetitionsDashboardTab('openCompetitions')}
          size="sm"
          text={t('competitions.dashboard.myOverview.list.empty.explore.button')}
          tone="neutral"
        />
      )}
    </Layout>
  );
}

type Competitions = readonly IncentivePlan[];

/**
 * The plan’s name is the key, so it has to be unique within a list.
 */
export const CompetitionCards = ({ data }: { data: Competitions }) => (
  <Container paddingSize="sm">
    <Layout gap={3}>
      {data.map((competition) => (
        <CompetitionCard competition={competition} key={competition.name} />
      ))}
    </Layout>
  </Container>
);

interface YourCompetitionsListProps {
  /** None while the customer has joined nothing. */
  selectedTab: YourCompetitionsTabId | undefined;
  data: Competitions;
}

/**
 * Without a selected tab the list counts as empty whatever the data, and the customer is invited
 * to explore. An empty active tab gives the same invitation; an empty completed tab has its own
 * text.
 */
export function YourCompetitionsList({ selectedTab, data }: YourCompetitionsListProps) {
  if (selectedTab && data.length > 0) return <CompetitionCards data={data} />;
  return (
    <YourCompetitionsListEmpty variant={selectedTab === 'completed' ? 'completed' : 'explore'} />
  );
}

interface YourCompetitionsProps {
  activeItems: Competitions;
  completedItems: Competitions;
  initialTab?: YourCompetitionsTabId;
}

export function YourCompetitions({
  activeItems,
  completedItems,
  initialTab = 'active',
}: YourCompetitionsProps) {
  // The initial tab is read at the first render alone. A later change of the prop does not move
  // the selection.
  const [selectedTab, setSelectedTab] = useState(initialTab);
  // One competition in either list is enough for the tabs. With none active and two completed, the
  // active tab shows the invitation to explore and the other shows two cards.
  const tabsVisible = activeItems.length > 0 || completedItems.length > 0;
  const data = selectedTab === 'active' ? activeItems : completedItems;
  // It stretches only when the selected list is empty, so that the message can be centred in the
  // space left. With the tabs hidden, the selection is passed on as active to the tabs and as
  // undefined to the list.
  return (
    <Layout flex={data.length === 0} gap={4}>
      <YourCompetitionsTabs
        activeCount={activeItems.length}
        onChange={setSelectedTab}
        selectedTab={tabsVisible ? selectedTab : 'active'}
        tabsVisible={tabsVisible}
      />
      <YourCompetitionsList data={data} selectedTab={tabsVisible ? selectedTab : undefined} />
    </Layout>
  );
}

/**
 * Stands for one fact in the card’s bottom row.
 */
const CHIP = { width: 80, height: 16, borderRadius: 4 };

/**
 * Follows the card’s layout: the assets, the title in the card’s own text type, then the facts.
 * Padding, gaps and variant are the same as there, and should change together with it.
 */
export const CompetitionCardSkeleton = () => (
  <Card paddingSize="md" variant="on-container">
    <Layout gap={4}>
      <Skeleton style={{ width: 24, height: 24, borderRadius: 12 }} />
      <Text skeleton skeletonWidth={180} type={COMPETITION_TITLE_TYPE} />
      <Layout gap={3} horizontal>
        <Skeleton style={CHIP} />
        <Skeleton style={CHIP} />
      </Layout>
    </Layout>
  </Card>
);

export const CompetitionCardSkeletons = () => (
  <Container paddingSize="sm">
    <Layout gap={3}>
      <CompetitionCardSkeleton />
      <CompetitionCardSkeleton />
      <CompetitionCardSkeleton />
    </Layout>
  </Container>
);

/**
 * The tabs are placeholders: their labels are empty with a skeleton’s width instead, and a press
 * does nothing. Size and ids match the real ones.
 */
export const YourCompetitionsLoading = () => (
  <Layout gap={4}>
    <Heading>
      <Tabs
        onChange={() => undefined}
        scrollEnabled={false}
        selectedTabId="active"
        size="sm"
        tabs={[
          { id: 'active', label: '', skeletonWidth: 60 },
          { id: 'completed', label: '', skeletonWidth: 80 },
        ]}
      />
    </Heading>
    <CompetitionCardSkeletons />
  </Layout>
);

// Beside the heading where there is room, and below it otherwise.
const styles = StyleSheet.create({ tabs: { flexGrow: 1, flexBasis: 188, maxWidth: 260 } });
