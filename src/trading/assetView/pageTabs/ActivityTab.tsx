/*
 * Shows a signed-in customer the latest transactions of one asset, with a way to the whole
 * history. ActivityTab checks the sign-in before the widget mounts, so the query isn't started for
 * a visitor. A denied request is answered with the credit line content, and QueryState handles the
 * other outcomes.
 */
import { QueryState, TextLink } from '@frontend/design-system-ui-kit-mobile';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { PriceListItemSkeletonList } from '../../../markets/markets';
import {
  CreditLineContent,
  type OpenReceipt,
  TransactionItem,
  useOpenReceipt,
  useRecentTransactions,
} from '../../transactions';

import { Section } from '../sections/Section';
import { TabFrame, type TabProps } from './TabFrame';
import { useTranslation } from './texts';

/**
 * Serves as both the number of transactions asked for and the number of skeleton rows, so the
 * placeholder is as long as a full list.
 */
const ROWS = 5;

interface NamedAsset {
  assetName: string;
  assetClass: string;
}

function useNavigateToTransactionHistory(params: NamedAsset) {
  const navigation = useRootNavigation();
  return { navigateToTransactionHistory: () => navigation.navigate('TransactionsHistory', params) };
}

/**
 * The key joins refId and time, so rows that share a refId stay apart as long as their times
 * differ.
 */
const TransactionItemList = ({
  transactions,
  openReceipt,
}: {
  transactions: readonly TransactionListItem[];
  openReceipt: OpenReceipt;
}) =>
  transactions.map((transaction) => (
    <TransactionItem
      key={`${transaction.refId}-${transaction.time}`}
      {...{ transaction, openReceipt }}
      type="asset"
    />
  ));

function AssetRecentTransactionsWidget({ assetName, assetClass }: NamedAsset) {
  const { t } = useTranslation();
  const recent = useRecentTransactions({ asset: assetName, asset_class: assetClass }, ROWS);
  const openReceipt = useOpenReceipt();
  const history = useNavigateToTransactionHistory({ assetName, assetClass });
  const seeAll = (
    <TextLink text={t('COMMON.SEE_ALL')} onPress={history.navigateToTransactionHistory} />
  );
  // "See all" needs at least one row: a length of 0 and missing data are both falsy and give null.
  // The denied case is tested ahead of QueryState so that it isn't shown as a failure or an empty
  // list.
  return (
    <Section action={recent.data?.length ? seeAll : null} title={t('ASSET_DETAIL.ACTIVITY.TITLE')}>
      {recent.isDenied ? (
        <CreditLineContent />
      ) : (
        <QueryState
          empty={{
            title: t('ASSET_DETAIL.ACTIVITY.EMPTY_TITLE'),
            body: t('ASSET_DETAIL.ACTIVITY.EMPTY_BODY', { asset: assetName }),
          }}
          failure={{ title: t('ASSET_DETAIL.ACTIVITY.ERROR') }}
          name="Activity of an asset"
          query={recent}
          skeleton={<PriceListItemSkeletonList numToDisplay={ROWS} spacingHorizontal={0} />}
        >
          {(transactions) => <TransactionItemList {...{ transactions, openReceipt }} />}
        </QueryState>
      )}
    </Section>
  );
}

/**
 * Without a sign-in this returns false, which React draws as nothing, so the frame doesn't report
 * a height either.
 */
export const ActivityTab = (props: TabProps & { assetClass: string }) =>
  props.isAuthenticated && (
    <TabFrame id="activity" onLayout={props.onLayout}>
      <AssetRecentTransactionsWidget assetClass={props.assetClass} assetName={props.asset.asset} />
    </TabFrame>
  );
