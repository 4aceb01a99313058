import type { UnknownAction } from '@reduxjs/toolkit';
import { Subject } from 'rxjs';
import { handleExploreMainTabs } from '../explore/exploreLinks';
import { handleFundingDeeplink, handleFundingFiatDeeplink } from '../funding/fundingLinks';
import { navigationRef } from '../navigation';
import { handleReferralCodeDeeplink } from '../rewards/rewardsSlice';
import type { LinkState } from './linkState';
import { openRoute } from './openRoute';

interface DeepLink {
  /** Without its query. */
  url: string;
  /** What follows the link's first word. */
  segments: string[];
  state: LinkState;
}

export interface Destination {
  /** The link is refused while this root route, or this tab of it, is not there. */
  route: string;
  tab?: string;
  /** The link is refused until the customer's account data has been loaded. */
  needsAccount?: boolean;
  /** Without it, the route is opened as it is. */
  open?: (link: DeepLink) => void;
}

/** What links ask of the store, which loads this file and so cannot be loaded by it. */
export const linkActions$ = new Subject<UnknownAction>();

/** Where each link leads, by its first word. */
export const DESTINATIONS = new Map<string, Destination>(
  Object.entries<Destination>({
    home: { route: 'HomeTabs', tab: 'Home' },
    portfolio: { route: 'HomeTabs', tab: 'Portfolio' },
    explore: {
      route: 'HomeTabs',
      tab: 'Explore',
      open: ({ segments }) =>
        openRoute('HomeTabs', { screen: 'Explore', params: handleExploreMainTabs(segments) }),
    },
    account: { route: 'Account' },
    'reset-password': {
      route: 'SignInRouter',
      open: ({ segments: [key = ''] }) =>
        openRoute('SignInRouter', { screen: 'CreateNewPasswordLoading', params: { key } }),
    },
    deposit: {
      route: 'FundingModal',
      needsAccount: true,
      open: ({ url, state }) =>
        handleFundingDeeplink({ url: { url }, navigation: navigationRef, state }),
    },
    'deposit-fiat': {
      route: 'FundingModal',
      needsAccount: true,
      open: () => handleFundingFiatDeeplink({ navigation: navigationRef }),
    },
    referral: {
      route: 'HomeTabs',
      open: ({ segments: [code] }) => linkActions$.next(handleReferralCodeDeeplink(code)),
    },
  }),
);
