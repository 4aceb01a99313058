/*
 * Joins the filters, the pages of transactions and the day list into one scrolling view, with a
 * header above and the end of the list below. The filters feed `useTransactionPages`, whose result
 * drives the rows, the pull to refresh, the error alert and both ends of the list. Effects read
 * the list again when the screen asks for it, and open one receipt that was asked for by
 * reference.
 */
import { FailureMessage, PullToRefresh } from '@frontend/design-system-ui-kit-mobile';
import { useIsVisible, usePullToRefresh } from '@frontend/hooks';
import {
  type TransactionListItem,
  type TransactionsV2ListParams,
  useTransactionsV2Filters,
} from '@frontend/portfolio-sdk';
import { hashKey } from '@tanstack/react-query';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useOpenReceipt } from '../row/useOpenReceipt';
import { useTranslation } from '../texts';
import { DayList, type DayListProps } from './DayList';
import { HeaderComponent, type HeaderComponentProps } from './HeaderComponent';
import { ListEnd } from './ListEnd';
import { useErrorAlert } from './useErrorAlert';
import { type TransactionPages, useTransactionPages } from './useTransactionPages';

export interface TransactionsListContentProps
  extends Pick<HeaderComponentProps, 'additionalHeader' | 'asset' | 'hasEverAnyAsset' | 'variant'>,
    Pick<DayListProps, 'contentContainerStyle' | 'contentInset'> {
  /** Reads the list anew each time it turns true. */
  shouldRefresh?: boolean;
  /**
   * Reads when the view is first visible and on each return to it, but joins a request already
   * under way.
   */
  refetchWhenFocused?: boolean;
  openTransactionRefId?: string;
  footer?: ReactNode;
  listRef?: DayListProps['ref'];
  /**
   * Narrows the request itself. It is no part of `filters`, so clearing the filters leaves it in
   * place.
   */
  domainFilter?: TransactionsV2ListParams['domain_filter'];
}

/** All that a new stock order is known by is the quote that was executed, so it is looked for. */
const isNamed = ({ refId, refId2, ptlQuoteId }: TransactionListItem, id: string) =>
  [refId, refId2, ptlQuoteId].includes(id);

/**
 * Opens the receipt of `id` once, from its row if the list has one, else by reference alone.
 */
function useOpenAskedReceipt(
  id: string | undefined,
  { rows, hasReread, isFailing }: TransactionPages,
) {
  const navigation = useRootNavigation();
  const openReceipt = useOpenReceipt();
  const found = id ? rows?.find((row) => row && isNamed(row, id)) : undefined;
  // A cached list may not hold a new order yet, so a miss counts only after a reread or a failure.
  // With id "A" and cached rows without it, this stays undefined; once the reread has come, still
  // without "A", it becomes "A" and the receipt opens by reference.
  const readyId = found || hasReread || isFailing ? id : undefined;
  const openedId = useRef<string>(undefined);
  // An effect event sees the latest `found`, so new rows need not run the effect again.
  const open = useEffectEvent((id: string) => {
    if (found) openReceipt(found);
    else navigation.navigate('TransactionReceipt', { id, refIdType: 'ref_id' });
  });
  useEffect(() => {
    // Other filters load another list, which must not open it again.
    if (!readyId || readyId === openedId.current) return;
    // Outlives a `readyId` that goes back to undefined while another list loads; only a different
    // id opens another receipt.
    openedId.current = readyId;
    open(readyId);
  }, [readyId]);
}

export function TransactionsListContent({
  shouldRefresh = false,
  refetchWhenFocused = false,
  openTransactionRefId,
  footer,
  listRef,
  domainFilter,
  contentContainerStyle,
  contentInset,
  ...header
}: TransactionsListContentProps) {
  const { t } = useTranslation();
  const { filters, initialFilters, applyFilters, resetFilters } = useTransactionsV2Filters();
  // What a screen chose in advance can be taken away like the customer's own choice.
  const everything = { ...initialFilters, categories: [] };
  // The empty categories come after the reset, because the initial filters may themselves hold
  // categories.
  function clearFilters() {
    resetFilters();
    applyFilters({ categories: [] });
  }
  const pages = useTransactionPages(filters, domainFilter);
  const { rows, refetch, retry } = pages;
  const isVisible = useIsVisible();
  const openReceipt = useOpenReceipt();
  const pull = usePullToRefresh(refetch, pages.isFetching);

  useOpenAskedReceipt(openTransactionRefId, pages);
  // Rows without a failure settle the matter, and an alert that is still open is then closed.
  const isThere = rows !== undefined && !pages.isFailing;
  // A hidden list raises no alert. Cancelling runs nothing more, as no `onDismiss` is given.
  useErrorAlert(pages.isAlarming && isVisible, retry, undefined, isThere);
  // `refetch` is a dependency here and below, so it must keep its identity between renders, or
  // each render would read the list again.
  useEffect(() => {
    if (shouldRefresh) void refetch();
  }, [shouldRefresh, refetch]);
  useEffect(() => {
    if (refetchWhenFocused && isVisible) void refetch({ cancelRefetch: false });
  }, [refetchWhenFocused, isVisible, refetch]);

  // `hashKey` compares filters by content, whatever the order of their keys. One category chosen
  // in advance already differs from the empty list in `everything`, so it counts as a set filter.
  return (
    <DayList
      {...{ contentContainerStyle, contentInset, openReceipt, rows }}
      ListFooterComponent={
        <>
          <ListEnd pages={pages} />
          {footer}
        </>
      }
      ListHeaderComponent={
        <>
          <HeaderComponent
            {...header}
            hasAnyFiltersSet={hashKey([filters]) !== hashKey([everything])}
            hasAnyTransaction={rows?.some(Boolean) ?? false}
            // Only a list that has come whole can be called empty.
            isLoading={!rows || pages.hasNextPage}
            onApplyFilters={applyFilters}
            onClearFilters={clearFilters}
          />
          {rows && pages.isOutdated && (
            <FailureMessage
              body={t('TRANSACTIONS.OUTDATED')}
              isRetrying={pages.isFetching}
              onRetry={retry}
            />
          )}
        </>
      }
      onEndReached={pages.onEndReached}
      onEndReachedThreshold={1}
      ref={listRef}
      refreshControl={<PullToRefresh {...pull} />}
      testID="TransactionsList"
    />
  );
}
