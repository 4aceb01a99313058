import type { StateWithAppShared } from '@frontend/app-core';
import { AppSchemes } from '@frontend/linking';
import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '../navigation';
import { handleFundingDeeplink, handleFundingFiatDeeplink } from './fundingLinks';

interface DeepLink {
  url: string;
  /** What follows the link's first word. */
  segments: string[];
  state: StateWithAppShared;
}

interface Destination {
  route: string;
  tab?: string;
  /** Opens the route; without it, the route is opened as it is. */
  open?: (link: DeepLink) => void | Promise<void>;
}

const navigateTo = (name: string, params?: object) =>
  navigationRef.current?.dispatch(CommonActions.navigate(name, params, { pop: true }));

/** Where each link leads, by its first word. */
const DESTINATIONS: Record<string, Destination> = {
  home: { route: 'HomeTabs', tab: 'Home' },
  portfolio: { route: 'HomeTabs', tab: 'Portfolio' },
  explore: {
    route: 'HomeTabs',
    tab: 'Explore',
    open: async ({ segments }) => {
      const { handleExploreMainTabs } = await import('./exploreLinks');
      navigateTo('HomeTabs', { screen: 'Explore', params: handleExploreMainTabs(segments) });
    },
  },
  account: { route: 'Account' },
  deposit: {
    route: 'FundingModal',
    open: ({ url, state }) =>
      handleFundingDeeplink({ url: { url }, navigation: navigationRef, state }),
  },
  'deposit-fiat': {
    route: 'FundingModal',
    open: () => handleFundingFiatDeeplink({ navigation: navigationRef }),
  },
};

/** Some tabs exist only for a customer who is signed in, and some routes not in every build. */
function isThere({ route, tab }: Destination): boolean {
  const root = navigationRef.current?.getRootState();
  if (!root?.routeNames?.includes(route)) return false;
  const tabs = root.routes.find(({ name }) => name === route)?.state?.routeNames;
  return !tab || tabs?.includes(tab) === true;
}

/** True once the link has been opened; one that leads nowhere yet may be tried again. */
export async function openDeepLink(url: string, state: StateWithAppShared): Promise<boolean> {
  const { urlScheme } = AppSchemes['vorlan-consumer'];
  if (!url.startsWith(urlScheme)) return false;
  const [path = ''] = url.slice(urlScheme.length).split(/[?#]/);
  const [word = '', ...segments] = path.split('/').filter(Boolean);
  const destination = Object.hasOwn(DESTINATIONS, word) ? DESTINATIONS[word] : undefined;
  if (!destination || !isThere(destination)) return false;
  const { route, tab, open } = destination;
  if (open) await open({ url, segments, state });
  else navigateTo(route, tab ? { screen: tab } : undefined);
  return true;
}
