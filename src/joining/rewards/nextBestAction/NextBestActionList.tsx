/*
 * Shows the suggestions that suit the customer, and placeholders until it is known which those
 * are. All items are mounted from the start; each works out its own status and reports it through
 * the context, and the list collects the reports. Once they are all settled the list turns ready,
 * the placeholders go and the available rows appear together. The collected status is handed back
 * to each item, which can then tell whether it has anything new to report.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useCallback, useState } from 'react';
import {
  NextBestActionItemBundles,
  NextBestActionItemConvert,
  NextBestActionItemCustomOrders,
  NextBestActionItemHoldex,
  NextBestActionItemPerpFutures,
  NextBestActionItemRecurringBuy,
  NextBestActionItemReferrals,
  NextBestActionItemTrade,
  NextBestActionItemUSDGEarn,
  NextBestActionItemUSDGEarnVorlanPlus,
  NextBestActionItemVorlanPlus,
} from './items';
import { NextBestActionItemSkeleton } from './NextBestActionItemBase';
import { NextBestActionListProvider } from './NextBestActionListProvider';
import {
  areAllSettled,
  NEXT_BEST_ACTION_ITEMS,
  type NextBestActionItemType,
  type NextBestActionStatus,
  type NextBestActionStatuses,
} from './nextBestActions';

/**
 * Only matches types to components. The order on screen comes from NEXT_BEST_ACTION_ITEMS, and a
 * type named there needs an entry here.
 */
const ITEMS = {
  trade: NextBestActionItemTrade,
  convert: NextBestActionItemConvert,
  recurringBuy: NextBestActionItemRecurringBuy,
  usdgEarnAPY: NextBestActionItemUSDGEarn,
  usdgEarnVorlanPlusAPY: NextBestActionItemUSDGEarnVorlanPlus,
  bundles: NextBestActionItemBundles,
  referrals: NextBestActionItemReferrals,
  customOrders: NextBestActionItemCustomOrders,
  vorlanPlus: NextBestActionItemVorlanPlus,
  holdex: NextBestActionItemHoldex,
  perpFutures: NextBestActionItemPerpFutures,
};

/**
 * Both are kept in one state, because readiness is worked out from the statuses in the same
 * update.
 */
interface ListState {
  statuses: NextBestActionStatuses;
  isReady: boolean;
}

/** What to do next, after the plan has paid out: only what suits the customer. */
export function NextBestActionList({ incentiveName }: { incentiveName: string }) {
  const [{ statuses, isReady }, setList] = useState<ListState>({ statuses: {}, isReady: false });
  // Several items can report in the same pass, so each update builds on the list it is given;
  // reading the rendered state would lose reports. The callback never changes, which matters
  // because the items' effects depend on it.
  const updateStatus = useCallback(
    (type: NextBestActionItemType, status: NextBestActionStatus) =>
      setList((list) => {
        const changed = { ...list.statuses, [type]: status };
        // An item that begins to load anew takes no other away.
        return { statuses: changed, isReady: list.isReady || areAllSettled(changed) };
      }),
    [],
  );
  return (
    <NextBestActionListProvider {...{ incentiveName, isReady, updateStatus }}>
      <Layout gap={3}>
        {!isReady && (
          <>
            <NextBestActionItemSkeleton />
            <NextBestActionItemSkeleton />
            <NextBestActionItemSkeleton />
          </>
        )}
        {NEXT_BEST_ACTION_ITEMS.map((type) => {
          // Items are rendered before the list is ready too, since they can only report once
          // mounted. Until then their rows draw nothing.
          const Item = ITEMS[type];
          // Passed as a prop and not through the context, so that a report re-renders the memoized
          // item it concerns and leaves the others alone.
          return <Item key={type} status={statuses[type]} />;
        })}
      </Layout>
    </NextBestActionListProvider>
  );
}
