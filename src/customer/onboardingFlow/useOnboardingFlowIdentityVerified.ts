/*
 * Serves the onboarding screens that come after the identity check with two steps: gather fresh
 * facts about the customer, then move on by them. The state that refetch resolves to is what
 * handleNavigateToNextModule takes, so a screen calls them in that order. Between the two the
 * customer may have moved elsewhere, and the second step checks for that.
 */
import { quoteSelector } from '@frontend/app-core';
import { useAssetAutoEarn } from '@frontend/earn-sdk';
import { useLatestCallback, useWaitForValueChange } from '@frontend/hooks';
import { useGetPortfolioDetail } from '@frontend/zweb-internal-handlers';
import { StackActions } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../base/navigation';
import { useIsSubscriptionPlansEnabled, useUserHasSubscription } from '../membershipStatus';

import { type EngageFlowModule, type EngageFlowState, getNextFeatureScreen } from './modules';
import { useDoneOnLeaving } from './progress';
import { useIsSpinToWinCountry } from './useIsSpinToWinCountry';

/** For the screens of the modules that follow the verification. The last one ends on the tabs. */
export function useOnboardingFlowIdentityVerified(module: EngageFlowModule) {
  const navigation = useRootNavigation();
  const isSpinToWinCountry = useIsSpinToWinCountry();
  const { hasActiveSubscriptionPlan: isMember, isKnown, isLoading } = useUserHasSubscription();
  // Stays false while it isn't known whether the customer is a member: with plans enabled and
  // isKnown false, nothing is offered, even if isMember is false too.
  const isMembershipOffered = useIsSubscriptionPlansEnabled() && isKnown && !isMember;
  // Called after the awaits in refetch. The plain isMembershipOffered there would be the value of
  // the render that started it, possibly from before the membership was known.
  const getIsMembershipOffered = useLatestCallback(() => isMembershipOffered);
  const getAutoEarnOf = useLatestCallback(useAssetAutoEarn());
  const waitForMembership = useWaitForValueChange({
    value: isLoading,
    // The awaited value is isLoading, so the wait is over once that is false.
    compareFn: (isStillLoading) => !isStillLoading,
    intervalCall: { fn: () => undefined, every: 100 },
  });
  const quote = useSelector(quoteSelector);
  // The query doesn't run by itself, just through refetch below. One failed try settles it, and
  // 'always' makes it run offline too: in the default mode it would pause without a connection,
  // and refetch would stay pending.
  const portfolio = useGetPortfolioDetail({
    params: { query: { quote } },
    options: { enabled: false, retry: false, networkMode: 'always' },
  });
  useDoneOnLeaving(module);

  return {
    /** Never fails: without an answer, the customer counts as holding nothing. */
    async refetch(): Promise<EngageFlowState> {
      // A refetch in TanStack Query resolves on failure as well, unless told to throw, so the
      // outcome is read from isSuccess instead of being caught.
      const { data, isSuccess } = await portfolio.refetch();
      // Who is a member may be known a moment later. Without a connection, nobody waits for it.
      if (isSuccess) await waitForMembership();
      // Takes the first holding that passes all three tests. A missing class counts as 'currency',
      // a cash value of '12.50' passes, and '0' or a text that is no number (NaN > 0 is false)
      // doesn't. Without data, coin is undefined, and so is assetCode.
      const coin = data?.assets.find(
        (held) =>
          (held.class ?? 'currency') === 'currency' &&
          Number(held.cash_value) > 0 &&
          getAutoEarnOf(held.asset) === 'possible',
      );
      // These are the screens that the navigator has registered, not those that are open now.
      const { routeNames } = navigation.getState();
      return {
        routeNames,
        isSpinToWinCountry,
        isMembershipOffered: getIsMembershipOffered(),
        assetCode: coin?.asset,
      };
    },
    handleNavigateToNextModule(state: EngageFlowState) {
      // The customer may have gone back or opened something else while the state was fetched. A
      // step from here would pull them away from it, so it is dropped.
      if (!navigation.isFocused()) return;
      const next = getNextFeatureScreen(module, state);
      // Replacing, not pushing, takes the finished screen off the stack, so going back doesn't
      // lead into it again.
      if (next) navigation.dispatch(StackActions.replace(next.name, next.params));
      else navigation.popTo('HomeTabs');
    },
  };
}
