/*
 * Renders what stands above a transaction list: an optional extra header, a title, the filter
 * chips, and a message when there is nothing to list. It holds no state; the flags in its props
 * decide which parts appear.
 */
import type { SpacingStep } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { AssetLike } from '@frontend/trade-foundation';
import type { ReactNode } from 'react';
import {
  TransactionHistoryFilters,
  type TransactionHistoryFiltersProps,
} from '../filters/TransactionHistoryFilters';
import {
  EmptyAssetTransactionsView,
  EmptyFilteredTransactionsView,
  EmptyFuturesTransactionsView,
  EmptyTransactionsView,
} from './emptyViews';

export interface HeaderComponentProps
  extends Pick<TransactionHistoryFiltersProps, 'onApplyFilters'> {
  asset?: AssetLike;
  variant?: 'transactions' | 'futures';
  isLoading: boolean;
  isLoadingFutures?: boolean;
  hasAnyFiltersSet: boolean;
  hasAnyTransaction: boolean;
  hasEverAnyAsset?: boolean;
  onClearFilters: () => void;
  additionalHeader?: ReactNode;
  title?: string;
  spacingTop?: SpacingStep;
}

function EmptyState(props: HeaderComponentProps) {
  const { asset, variant, onClearFilters } = props;
  // While anything is loading an empty list proves nothing, so no message is shown yet.
  if (props.isLoading || props.isLoadingFutures || props.hasAnyTransaction) return null;
  // Comes before the asset and futures cases because the filters may be what hides the
  // transactions, and this view offers to clear them.
  if (props.hasAnyFiltersSet) {
    return <EmptyFilteredTransactionsView onClearFilters={onClearFilters} />;
  }
  if (asset?.asset) return <EmptyAssetTransactionsView assetName={asset.asset} />;
  return variant === 'futures' ? <EmptyFuturesTransactionsView /> : <EmptyTransactionsView />;
}

export function HeaderComponent(props: HeaderComponentProps) {
  const { asset, variant, title, spacingTop = 3 } = props;
  // Set filters keep the bar visible even with no matches, so that they can still be changed.
  // Outside an asset's own history, the customer must also have held some asset; until
  // hasEverAnyAsset is true, the bar stays hidden.
  const hasFiltersBar =
    variant !== 'futures' &&
    (props.hasAnyTransaction || props.hasAnyFiltersSet) &&
    (asset !== undefined || props.hasEverAnyAsset);
  return (
    <>
      {props.additionalHeader}
      <Layout gap={4} spacingTop={spacingTop}>
        {title && (
          <Text accessibilityRole="header" spacingHorizontal={5} type="heading4">
            {title}
          </Text>
        )}
        {hasFiltersBar && (
          <TransactionHistoryFilters
            includeAssetFilter={!asset}
            onApplyFilters={props.onApplyFilters}
          />
        )}
        <EmptyState {...props} />
      </Layout>
    </>
  );
}
