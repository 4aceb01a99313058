import { FailureMessage, PullToRefresh } from '@frontend/design-system-ui-kit-mobile';
import { useIsVisible, usePullToRefresh } from '@frontend/hooks';
import { type TransactionsV2ListParams, useTransactionsV2Filters } from '@frontend/portfolio-sdk';
import { hashKey } from '@tanstack/react-query';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useOpenReceipt } from '../row/useOpenReceipt';
import { useTranslation } from '../texts';
import { DayList, type DayListProps } from './DayList';
import { HeaderComponent, type HeaderComponentProps } from './HeaderComponent';
import { ListEnd } from './ListEnd';
import { useErrorAlert } from './useErrorAlert';
import { useTransactionPages } from './useTransactionPages';

export interface TransactionsListContentProps
  extends Pick<HeaderComponentProps, 'additionalHeader' | 'asset' | 'hasEverAnyAsset' | 'variant'>,
    Pick<DayListProps, 'contentContainerStyle' | 'contentInset'> {
  /** Reads the list anew each time it turns true. */
  shouldRefresh?: boolean;
  refetchWhenFocused?: boolean;
  openTransactionRefId?: string;
  footer?: ReactNode;
  listRef?: DayListProps['ref'];
  domainFilter?: TransactionsV2ListParams['domain_filter'];
}

function useOpenAskedReceipt(id: string | undefined) {
  const navigation = useRootNavigation();
  const open = useEffectEvent((id: string) =>
    navigation.navigate('TransactionReceipt', { id, refIdType: 'ref_id' }),
  );
  useEffect(() => {
    if (id) open(id);
  }, [id]);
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
  const pages = useTransactionPages(filters, domainFilter);
  const { rows, refetch, retry } = pages;
  const isVisible = useIsVisible();
  const openReceipt = useOpenReceipt();
  const pull = usePullToRefresh(refetch, pages.isFetching);

  useOpenAskedReceipt(openTransactionRefId);
  useErrorAlert(pages.isAlarming && isVisible, retry);
  useEffect(() => {
    if (shouldRefresh) void refetch();
  }, [shouldRefresh, refetch]);
  useEffect(() => {
    if (refetchWhenFocused && isVisible) void refetch({ cancelRefetch: false });
  }, [refetchWhenFocused, isVisible, refetch]);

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
            hasAnyFiltersSet={hashKey([filters]) !== hashKey([initialFilters])}
            hasAnyTransaction={rows?.some(Boolean) ?? false}
            // Only a list that has come whole can be called empty.
            isLoading={!rows || pages.hasNextPage}
            onApplyFilters={applyFilters}
            onClearFilters={resetFilters}
          />
          {rows && pages.isFailing && !pages.isMoreFailing && (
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
