/*
 * Shows the screen of all coming listings: a title, what editors wrote, and then the detailed
 * entries. The editors' part and the listings load apart from each other. An error boundary with
 * an empty fallback surrounds the former, so that a crash there leaves the listings in place.
 * QueryState is given the whole query and the text for an empty list, and draws the entries from
 * the data.
 */
import {
  ErrorBoundary,
  Layout,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useUpcomingIpos } from '../../../trading/trade';

import { useTranslation } from './texts';
import { UpcomingIpoDetails } from './UpcomingIpoCard';
import { UpcomingIposViewContentCms } from './UpcomingIposViewContentCms';

/**
 * The title has the same key as the section in Explore, so the two can't drift apart.
 */
export function UpcomingIposView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      testID="UpcomingIposView"
    >
      <Screen.ScrollView>
        <Layout gap={6} spacingVertical={3}>
          <Text accessibilityRole="header" spacingHorizontal={5} type="editorial4">
            {t('EXPLORE.SECTIONS.UPCOMING_IPOS.TITLE')}
          </Text>
          <ErrorBoundary fallback={null} name="Content on coming listings">
            <UpcomingIposViewContentCms />
          </ErrorBoundary>
          <Layout gap={4} spacingHorizontal={5}>
            <QueryState
              empty={{ body: t('EXPLORE.IPO.EMPTY') }}
              name="Coming listings"
              query={useUpcomingIpos()}
            >
              {(ipos) =>
                ipos.map((ipo) => <UpcomingIpoDetails ipo={ipo} key={`${ipo.symbol}-${ipo.id}`} />)
              }
            </QueryState>
          </Layout>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
