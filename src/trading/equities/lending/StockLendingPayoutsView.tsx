/*
 * Lists the lending payouts already made, with the coming one above them. The coming date is from
 * the rewards query and the past payouts from a paged query of transactions, so either can be
 * there without the other.
 */
import {
  FailureMessage,
  Layout,
  Screen,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useOpenReceipt } from '../../transactions';

import {
  ListItemSkeleton,
  PendingStockPayoutListItem,
  StockLendingPayoutListItem,
} from './payoutItems';
import { useTranslation } from './texts';
import { useEquitiesRewards } from './useEquitiesRewards';
import { useStockLendingPayoutTransactions } from './useStockLendingPayoutTransactions';

export function StockLendingPayoutsView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const openReceipt = useOpenReceipt();
  const { equityRewards } = useEquitiesRewards();
  const { data, rawData, isLoading, refetch, loadMore } = useStockLendingPayoutTransactions();
  const nextPayoutDate = equityRewards?.next_payout_date;

  // The order of these checks matters. Loading shows placeholders, and missing data after that is
  // a failure with a retry, not an empty list.
  function whyEmpty() {
    if (isLoading) {
      return (
        <Layout aria-busy>
          <ListItemSkeleton />
          <ListItemSkeleton />
        </Layout>
      );
    }
    if (!rawData) return <FailureMessage onRetry={() => void refetch()} />;
    // With a payout coming, the header already has a row, and a text saying there is nothing would
    // contradict it.
    return nextPayoutDate ? null : (
      <StateMessage body={t('STOCK_LENDING.PAYOUTS_LIST.EMPTY')} size="screen" />
    );
  }
  // The list's keys join the reference and the time, so entries that share a reference stay apart
  // as long as their times differ.
  return (
    <Screen
      header={
        <Screen.NavBar onBack={navigation.goBack} title={t('STOCK_LENDING.PAYOUTS_LIST.TITLE')} />
      }
      scrollable
      spacingHorizontal={5}
      testID="StockLendingPayouts"
    >
      <Screen.FlatList
        data={data}
        keyExtractor={({ refId, time }) => `${refId} ${time}`}
        ListEmptyComponent={whyEmpty()}
        ListHeaderComponent={
          nextPayoutDate ? <PendingStockPayoutListItem nextPayoutDate={nextPayoutDate} /> : null
        }
        onEndReached={loadMore}
        renderItem={({ item }) => (
          <StockLendingPayoutListItem onPress={openReceipt} transaction={item} />
        )}
      />
    </Screen>
  );
}
