import { type TransactionsV2Filters, TransactionsV2FiltersProvider } from '@frontend/portfolio-sdk';
import { useMemo } from 'react';
import { CreditLineContent } from './list/emptyViews';
import {
  TransactionsListContent,
  type TransactionsListContentProps,
} from './list/TransactionsListContent';
import { useIsCreditLineUser } from './list/useIsCreditLineUser';

/** The ledger holds no legs in these classes, so the backend can't filter by them. */
const UNFILTERABLE_CLASSES = ['volume', 'futures_contract', 'onchain_asset', 'bundle'];

const NO_CATEGORIES: readonly string[] = [];

export interface TransactionsListProps extends TransactionsListContentProps {
  categories?: readonly string[];
}

/** The customer's history, of everything or of one asset. It is the scrolling list of its `Screen`. */
export function TransactionsList({ categories = NO_CATEGORIES, ...props }: TransactionsListProps) {
  const { asset, asset_class: assetClass = 'currency' } = props.asset ?? {};
  const initialFilters = useMemo<TransactionsV2Filters>(
    () => ({
      assets:
        asset && !UNFILTERABLE_CLASSES.includes(assetClass) ? [{ asset, class: assetClass }] : [],
      categories,
      dateOption: 'all',
      transactionTypes: [],
      areas: [],
    }),
    [asset, assetClass, categories],
  );
  if (useIsCreditLineUser()) return <CreditLineContent />;
  return (
    <TransactionsV2FiltersProvider initialFilters={initialFilters}>
      <TransactionsListContent {...props} />
    </TransactionsV2FiltersProvider>
  );
}
