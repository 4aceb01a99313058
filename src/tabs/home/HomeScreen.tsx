import { PullToRefresh, Screen } from '@frontend/design-system-ui-kit-mobile';
import { usePullToRefresh } from '@frontend/hooks';
import { useConnectivityStatus } from '@frontend/messaging';
import { BalancesVisibilityButton } from '../../components/balances';
import { SearchIconButton } from '../../markets/search';
import { TabNavBar } from '../header';

import { HomeListFooter } from './HomeListFooter';
import { useHomeList } from './list/useHomeList';
import { useHomeSections } from './useHomeSections';

/** Left on, the list would scroll past a banner that appears above what it shows. */
const FROM_THE_TOP = { disabled: true };

/** Keeps the markets drawn below a tall banner, and the filter rows while their list is read. */
const DRAW_DISTANCE = 1000;

/** Reads no price: each figure in it follows its own, so that a tick renders nothing else. */
function HomeList() {
  const { onRefresh, ...list } = useHomeList(useHomeSections());
  const isOffline = useConnectivityStatus().isIndicatorVisible;
  const pull = usePullToRefresh(onRefresh, !isOffline);
  return (
    <Screen.FlashList
      {...list}
      drawDistance={DRAW_DISTANCE}
      ListFooterComponent={<HomeListFooter />}
      maintainVisibleContentPosition={FROM_THE_TOP}
      refreshControl={<PullToRefresh {...pull} />}
    />
  );
}

/** The home tab of a customer: what all is worth, what to do next, and what the markets do. */
export const HomeScreen = () => (
  <Screen
    header={
      <TabNavBar
        actions={
          <>
            <SearchIconButton />
            <BalancesVisibilityButton />
          </>
        }
        screen="Home"
      />
    }
    scrollable
    spacingTop={3}
    testID="HomeScreen"
  >
    <HomeList />
  </Screen>
);
