/*
 * Shows a search button and a row of tabs above the content of the chosen tab. The tab and the
 * target of a link are kept together in one state: a new link sets both, a tap on a tab clears the
 * target, and so does the tab's content once it has shown it. The list of tabs comes first, since
 * the tab on show is checked against it.
 */
import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { type AssetTab, strIsAssetTab } from '@frontend/explore-content';
import { useState } from 'react';
import { TradeChatButton } from '../../assistant/tradeChatAI';
import { useOptionalRoute, useRootNavigation, useRouteParams } from '../../base/navigation';
import { useIsFuturesEnabled } from '../../markets/futures';
import { SearchTabs, useSearchTabs } from '../../markets/search';
import { TabNavBar } from '../header';

import { ExploreTab } from './ExploreTab';
import type { ExploreLink } from './exploreLinks';
import { ScreenTabView } from './ScreenTabView';
import { SearchButton } from './SearchButton';
import { useTranslation } from './texts';
import { useExploreSearchView } from './useExploreSearchView';

/** Of what stands below the bar's own row. */
const HEADER_HEIGHT = 104;
/**
 * ScreenTabView puts this after the list's own style, so the zero wins over its bottom padding.
 * ExploreTab ends with its own placeholder for the tab bar.
 */
const TO_THE_EDGE = { paddingBottom: 0 };

/**
 * A tab name from a link can be any string, so one that is not a known tab counts as none.
 */
const readTab = (link: ExploreLink | undefined) =>
  link?.tab !== undefined && strIsAssetTab(link.tab) ? link.tab : undefined;

/** The tab that the customer is on, and what a link means in it. */
function useExplorePlace(tabs: readonly AssetTab[]) {
  const link = useRouteParams<'Explore'>();
  const [place, setPlace] = useState({ link, target: link, tab: readTab(link) ?? 'all' });
  // Setting state while rendering makes React render again at once, before the children see the
  // old tab. Storing the link ends the loop. A customer on 'crypto' who follows a link to 'stock'
  // gets 'stock'; a link without a known tab leaves 'crypto' in place but still becomes the
  // target.
  if (place.link !== link) {
    setPlace({ link, target: link, tab: readTab(link) ?? place.tab });
  }
  return {
    // A tab that is not on offer gives way to the first.
    currentTab: tabs.includes(place.tab) ? place.tab : (tabs[0] ?? 'all'),
    target: place.target,
    choose: (tab: AssetTab) => setPlace({ ...place, target: undefined, tab }),
    // This may be called after a later change, so it works from the latest state and keeps the tab
    // found there.
    finish: () => setPlace((last) => ({ ...last, target: undefined })),
  };
}

function useExploreTabs(): readonly AssetTab[] {
  const { tabs } = useSearchTabs();
  const hasPerps = useOptionalRoute('FuturesPositionSheet') !== undefined;
  // The hook stands on the left of && so that it runs on every render; behind hasPerps it could be
  // skipped, which breaks React's rule for hooks.
  return useIsFuturesEnabled() && hasPerps ? [...tabs, 'perps'] : tabs;
}

/** Where customers and visitors find what they weren't looking for. */
export function ExploreScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const tabs = useExploreTabs();
  const { currentTab, target, choose, finish } = useExplorePlace(tabs);
  const opensAtTab = useExploreSearchView();
  const search = () =>
    navigation.navigate('Search', {
      variant: 'explore',
      tab: opensAtTab ? currentTab : undefined,
    });
  return (
    <Screen
      bottomPadding={false}
      estimatedNavBarChildrenSize={HEADER_HEIGHT}
      header={
        <TabNavBar screen="Explore">
          <Layout gap={4} spacingBottom={3} spacingTop={2}>
            <Layout align="center" gap={3} horizontal spacingHorizontal={5}>
              <Layout flex>
                <SearchButton onPress={search} text={t('EXPLORE.SEARCH')} />
              </Layout>
              <TradeChatButton />
            </Layout>
            <SearchTabs activeTab={currentTab} onTabChange={choose} tabs={tabs} />
          </Layout>
        </TabNavBar>
      }
      scrollable
      testID="ExploreScreen"
    >
      <ScreenTabView
        navigationState={{
          index: tabs.indexOf(currentTab),
          routes: tabs.map((key) => ({ key })),
        }}
        renderScene={({ route }) => (
          <ExploreTab
            assetTab={route.key}
            currentTab={currentTab}
            onTargetShown={finish}
            target={route.key === currentTab ? target : undefined}
          />
        )}
        style={TO_THE_EDGE}
      />
    </Screen>
  );
}
