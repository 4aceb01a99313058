import { useAutoEarnAssets, useAutoEarnMetadata } from '@frontend/earn-sdk';
import {
  accountPreferencesLoadedSelector,
  autoEarnTakeoverCompletedSelector,
} from '@frontend/monorepo-user-account-legacy';
import { type PortfolioDetailAnswer, usePortfolioDetail } from '@frontend/portfolio-sdk';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { openOverTabs, useIsSettledOnHomeTabs } from '../../../base/navigation';

import { hasEvaluatedAutoEarnPanelSelector, setHasEvaluatedAutoEarnPanel } from '../earnSlice';

/** A share can have the code of a coin. */
const selectHeldCoins = ({ data }: PortfolioDetailAnswer) =>
  data?.result?.assets
    ?.filter((held) => held.class !== 'equity' && Number(held.cash_balance) > 0)
    .map(({ asset }) => asset);

/**
 * Introduces Auto Earn, once, to each customer who holds something that it pays on and has it off.
 * Being shown is what the account remembers, and the screen itself records that.
 */
export function useAutoEarnTakeoverStartupTrigger(): void {
  const dispatch = useDispatch();
  const isLoaded = useSelector(accountPreferencesLoadedSelector);
  const wasShown = useSelector(autoEarnTakeoverCompletedSelector) === true;
  const wasWeighed = useSelector(hasEvaluatedAutoEarnPanelSelector);
  const enabled = useIsSettledOnHomeTabs() && isLoaded && !wasShown && !wasWeighed;
  const { areAllAvailableRewardsInactive, isLoading } = useAutoEarnMetadata({ enabled });
  const { assets } = useAutoEarnAssets({ enabled });
  const { data: held } = usePortfolioDetail({
    options: { enabled, subscribed: enabled, select: selectHeldCoins },
  });
  const isKnown = enabled && !isLoading && assets.size > 0 && held !== undefined;
  const isDue = isKnown && areAllAvailableRewardsInactive && held.some((coin) => assets.has(coin));

  useEffect(() => {
    if (!isKnown) return;
    // Something else may have opened first: then it is this one's turn when the tabs are back.
    if (!isDue || openOverTabs('EarnOptIn', { isAutoEnrollmentTakeover: true }))
      dispatch(setHasEvaluatedAutoEarnPanel());
  }, [isKnown, isDue, dispatch]);
}
