/*
 * Lists the allocations that are still pending, each with its amount, its value and a description
 * of its status. The view filters the entries and passes them through the query state, which picks
 * between skeleton, empty text and rows. Each row then formats its own entry, since the formatter
 * depends on the asset.
 */
import { Container, ListItem, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { PendingEarnAllocation } from '@frontend/earn-sdk';
import { useAssetFormatter, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../base/navigation';
import { AssetRow, PriceListItemSkeleton } from '../../../markets/markets';

import { usePendingAllocations } from '../home/usePendingAllocations';
import { useDescribeHeld } from '../withdrawal/useDescribeHeld';
import { useTranslation } from './texts';

/**
 * One component per entry, because useAssetFormatter is a hook bound to one asset and can't be
 * called inside the map callback.
 */
function PendingAllocationListItem({ entry }: { entry: PendingEarnAllocation }) {
  const { asset, amount, status, expires_at: until } = entry;
  const describe = useDescribeHeld();
  const formatBalance = useAssetFormatter(asset, { isOwn: true });
  const formatValue = useQuoteAssetFormatter({ isOwn: true });
  return (
    <AssetRow
      asset={{ asset, asset_class: 'currency' }}
      right={
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{formatBalance(amount.native)}</ListItem.RightPrimaryLabel>
          <ListItem.SecondaryLabel>{formatValue(amount.converted)}</ListItem.SecondaryLabel>
        </ListItem.Right>
      }
      spacingHorizontal={5}
      subtitle={
        <ListItem.SecondaryLabel wrap>{describe({ status, until })}</ListItem.SecondaryLabel>
      }
    />
  );
}

/**
 * The strategy alone isn't enough for a key: it can have several entries, which differ in status
 * or creation time.
 */
const keyOf = ({ strategy_id, status, created_at }: PendingEarnAllocation) =>
  `${strategy_id} ${status} ${created_at}`;

/** What is on its way into a strategy or out of one. */
export function PendingEarnAllocationsView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { pendingAllocations, query } = usePendingAllocations();
  // Entries with a native amount of 0, or one that isn't a number, are dropped. The query below
  // gets this list just when its own data is there; passing the filtered list alone would make an
  // unfinished read look like an empty result.
  const pending = pendingAllocations.filter(({ amount }) => Number(amount.native) > 0);
  return (
    <Screen
      header={
        <Screen.NavBar onBack={navigation.goBack} title={t('EARN.PENDING_ALLOCATIONS.TITLE')} />
      }
      scrollable
      testID="PendingEarnAllocationsView"
    >
      <Screen.ScrollView>
        <Container paddingSize="none" spacingHorizontal={5}>
          <QueryState
            empty={{ body: t('EARN.PENDING_ALLOCATIONS.EMPTY') }}
            name="pending-allocations"
            query={{ ...query, data: query.data && pending }}
            skeleton={<PriceListItemSkeleton spacingHorizontal={5} />}
          >
            {(entries) =>
              entries.map((entry) => <PendingAllocationListItem key={keyOf(entry)} entry={entry} />)
            }
          </QueryState>
        </Container>
      </Screen.ScrollView>
    </Screen>
  );
}
