/*
 * Shows a token's transactions in two places: a short list in a section, and a full list on a
 * screen of its own that grows page by page. Both go through useTransactionList, which reads the
 * wallet flag, asks for one page and returns the finished element together with what is needed to
 * go further. A press on a row opens the transaction's sheet.
 */
import { QueryState, Screen, TextLink } from '@frontend/design-system-ui-kit-mobile';
import type { DexTransaction } from '@frontend/dex-trading';
import { useStoredValue } from '@frontend/storage';
import { useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { hasDexWallet } from '../../../markets/balances';
import { PriceListItemSkeletonList } from '../../../markets/markets';
import { Section } from '../../assetView';

import { useTranslation } from '../texts';
import { ClosedWallet } from './DexHolding';
import { DexTransactionListItem } from './DexTransactionListItem';
import { useDexAssetTransactionsData } from './useDexAssetTransactionsData';

/**
 * Also serves as the params of the 'DexTransactions' route: the recent section navigates with its
 * own props, and the screen spreads them into the first page.
 */
interface ListProps {
  tokenId: string;
  symbol: string;
  all?: boolean;
  /**
   * Where the page begins; left out for the first one.
   */
  cursor?: string;
}

function useTransactionList({ tokenId, symbol, all, cursor }: ListProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const [hasWallet] = useStoredValue(hasDexWallet);
  // Hooks can't be skipped, so without a wallet the query is switched off through `enabled`, and
  // the prompt takes the list's place below.
  const data = useDexAssetTransactionsData({ tokenId, symbol, all, cursor, enabled: hasWallet });
  // Hands over the whole transaction, as the sheet doesn't fetch it again.
  const open = (transaction: DexTransaction) =>
    navigation.navigate('DexTransactionSheet', { transaction, symbol });
  const { isPaused } = data;
  // The rows are an empty array while there is no data, so `undefined` has to stand for "not
  // known". Otherwise a list that is loading, failed or paused would be told as having no
  // activity.
  const isMissing = data.isLoadingTransactions || data.isTransactionsError || isPaused;
  const list = !hasWallet ? (
    <ClosedWallet />
  ) : (
    <QueryState
      empty={{
        title: t('DEX.ASSET_DETAIL.ACTIVITY.EMPTY_TITLE'),
        body: t('DEX.ASSET_DETAIL.ACTIVITY.EMPTY_BODY', { asset: symbol }),
      }}
      failure={{ title: t('DEX.ASSET_DETAIL.ACTIVITY.ERROR') }}
      name="On-chain transactions"
      query={{
        data: isMissing ? undefined : data.transactionRows,
        isError: data.isTransactionsError,
        isPaused,
        refetch: data.refetch,
      }}
      skeleton={<PriceListItemSkeletonList numToDisplay={3} spacingHorizontal={0} />}
    >
      {(rows) =>
        rows.map((row) => (
          <DexTransactionListItem
            key={row.id}
            onPress={() => open(row.transaction)}
            tokenId={tokenId}
            transaction={row}
          />
        ))
      }
    </QueryState>
  );
  return { list, canSeeAll: data.canSeeAllTransactions, nextCursor: data.nextCursor };
}

export function RecentDexTransactions(props: ListProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { list, canSeeAll } = useTransactionList(props);
  const seeAll = (
    <TextLink
      onPress={() => navigation.navigate('DexTransactions', props)}
      text={t('COMMON.SEE_ALL')}
    />
  );
  return (
    <Section action={canSeeAll && seeAll} title={t('DEX.ASSET_DETAIL.ACTIVITY.TITLE')}>
      {list}
    </Section>
  );
}

/** A page, and once asked for, those after it. */
function TransactionPages(props: ListProps) {
  const { t } = useTranslation();
  // `all` comes after the spread, so a page here is uncut whatever the props say.
  const { list, nextCursor } = useTransactionList({ ...props, all: true });
  // Each page keeps its own flag. A press on "show more" mounts the next page inside this one with
  // `nextCursor`, while the earlier ones stay mounted with their rows. After two presses three
  // pages are nested, and the chain ends at a page without a cursor.
  const [hasMore, setHasMore] = useState(false);
  return (
    <>
      {list}
      {nextCursor && hasMore && <TransactionPages {...props} cursor={nextCursor} />}
      {nextCursor && !hasMore && (
        <TextLink onPress={() => setHasMore(true)} text={t('COMMON.SHOW_MORE')} />
      )}
    </>
  );
}

export function DexTransactionsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const params = useRouteParams<'DexTransactions'>();
  return (
    <Screen
      header={
        <Screen.NavBar onBack={navigation.goBack} title={t('DEX.ASSET_DETAIL.ACTIVITY.TITLE')} />
      }
      scrollable
      spacingHorizontal={5}
      testID="DexTransactions"
    >
      <Screen.ScrollView>
        <TransactionPages {...params} />
      </Screen.ScrollView>
    </Screen>
  );
}
