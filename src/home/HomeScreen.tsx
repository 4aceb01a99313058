import { ErrorBoundary, Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { TabNavBar } from '../components/NavBar';
import { TabBarPlaceHolder } from '../components/TabBar';
import { BalancesVisibilityButton } from '../portfolio';
import { SearchButton } from '../search/SearchButton';
import { WatchlistSection } from '../search/watchlist/WatchlistSection';
import { MainMarkets } from './MainMarkets';
import { TotalValue } from './TotalValue';

/** The home tab of a customer: what all is worth, and what the markets are doing. */
export const HomeScreen = () => (
  <Screen
    header={
      <TabNavBar
        actions={
          <>
            <SearchButton />
            <BalancesVisibilityButton />
          </>
        }
        screen="Home"
      />
    }
    scrollable
    spacingHorizontal={5}
    spacingTop={3}
    testID="HomeScreen"
  >
    <Screen.ScrollView>
      <Layout gap={7}>
        <ErrorBoundary name="Total value">
          <TotalValue />
        </ErrorBoundary>
        <ErrorBoundary name="Watchlist">
          <WatchlistSection />
        </ErrorBoundary>
        <ErrorBoundary name="Main markets">
          <MainMarkets />
        </ErrorBoundary>
      </Layout>
      <TabBarPlaceHolder />
    </Screen.ScrollView>
  </Screen>
);
