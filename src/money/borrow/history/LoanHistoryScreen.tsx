/*
 * Shows the customer's loan history as a list with day headings, filtered by type and by range.
 * The range goes to useLoanHistory and so decides what is fetched, while the type merely filters
 * the entries that are already there. What is left is summed by day and given headings. If the
 * filter leaves no rows, an effect fetches further pages until a match turns up, the pages end,
 * one fails, or enough entries were searched.
 */
import {
  DropdownButtonNew,
  FailureMessage,
  Layout,
  LoadingSpinner,
  QueryState,
  Screen,
  SegmentedControl,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useEffect, useMemo, useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import {
  LoanHistoryDateRangeEmptyState,
  LoanHistoryEmptyState,
  LoanHistoryFilteredEmptyState,
} from './emptyStates';
import { LoanHistoryItem } from './LoanHistoryItem';
import {
  type LoanHistoryTypeFilter,
  type LoanLedgerRow,
  matchesTypeFilter,
  sumInterestOfDays,
  TYPE_FILTERS,
} from './loanLedger';
import { useTranslation } from './texts';
import { type LoanHistoryRange, RANGES, useLoanHistory } from './useLoanHistory';

/** Interest is booked six times a day, so that the first pages may hold nothing else. */
const MOST_SEARCHED = 1000;

/** A text names the day of the entries below it. */
function withDays(entries: readonly LoanLedgerRow[], dayOf: (time: Date) => string) {
  // Holds the day of the entry before. A heading is added where the day changes, so entries of one
  // day have to stand together: days A, A, B give A, entry, entry, B, entry, while A, B, A would
  // give the heading A twice, and with it the same list key.
  let current: string | undefined;
  return entries.flatMap((entry) => {
    const day = dayOf(entry.time);
    const isNew = day !== current;
    current = day;
    return isNew ? [day, entry] : [entry];
  });
}

interface FiltersProps {
  type: LoanHistoryTypeFilter;
  onTypeChange: (type: LoanHistoryTypeFilter) => void;
  range: LoanHistoryRange;
  onRangeChange: (range: LoanHistoryRange) => void;
}

function Filters({ type, onTypeChange, range, onRangeChange }: FiltersProps) {
  const { t } = useTranslation();
  return (
    <Layout gap={3} spacingVertical={3}>
      <SegmentedControl
        accessibilityLabel={t('LOAN_HISTORY.FILTER.LABEL')}
        items={TYPE_FILTERS.map((id) => ({ id, label: t(`LOAN_HISTORY.FILTER.${id}`) }))}
        onChange={onTypeChange}
        size="sm"
        value={type}
      />
      <Layout align="start">
        <DropdownButtonNew
          items={RANGES.map((id) => ({ id, label: t(`LOAN_HISTORY.RANGE.${id}`) }))}
          onChange={(id: string) => onRangeChange(id as LoanHistoryRange)}
          size="xxs"
          value={range}
        />
      </Layout>
    </Layout>
  );
}

export function LoanHistoryScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatDay = useDateTimeFormatter('medium', 'date');
  const [type, setType] = useState<LoanHistoryTypeFilter>('all');
  const [range, setRange] = useState<LoanHistoryRange>('all');
  const { entries, hasNextPage, fetchNextPage, isFetchNextPageError, ...query } =
    useLoanHistory(range);
  // The type filter comes first, so that interest is summed from matching entries alone. Both
  // later steps get the same formatDay, which keeps the days of the sums and the days of the
  // headings alike.
  const rows = useMemo(
    () =>
      withDays(
        sumInterestOfDays(
          entries?.filter((entry) => matchesTypeFilter(entry, type)) ?? [],
          formatDay,
        ),
        formatDay,
      ),
    [entries, type, formatDay],
  );
  const loadMore = () => void fetchNextPage();
  // The limit counts entries as they were fetched, before filtering and summing. With full pages
  // of 100 the search stops by itself after ten of them, and the customer may then go on by hand.
  const isSearching =
    entries !== undefined &&
    rows.length === 0 &&
    entries.length < MOST_SEARCHED &&
    hasNextPage &&
    !isFetchNextPageError;
  // Waits for a running fetch to end. Each page that lands changes isFetching, which runs the
  // effect again and asks for the next page while there is still no row to show.
  useEffect(() => {
    if (isSearching && !query.isFetching) void fetchNextPage();
  }, [isSearching, query.isFetching, fetchNextPage]);
  // The filters go away only for a history that is empty over all time. With a shorter range they
  // stay, since the customer needs them to choose another one.
  const hasFilters = entries?.length !== 0 || range !== 'all';

  // The order matters: no entries in the range comes before no entries of the type, since clearing
  // the type would bring nothing back in the first case.
  function emptyState() {
    if (entries?.length === 0) {
      return range === 'all' ? (
        <LoanHistoryEmptyState />
      ) : (
        <LoanHistoryDateRangeEmptyState onShowAllTime={() => setRange('all')} />
      );
    }
    if (isSearching) {
      return (
        <Layout align="center" spacingVertical={9}>
          <LoadingSpinner />
        </Layout>
      );
    }
    // Reached only with a type other than 'all', as 'all' matches every entry. Clearing resets the
    // type and leaves the range as it is.
    return (
      <LoanHistoryFilteredEmptyState
        onClearFilters={() => setType('all')}
        onLoadMoreFromHistory={hasNextPage ? loadMore : undefined}
      />
    );
  }

  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('LOAN_HISTORY.TITLE')} />}
      spacingHorizontal={5}
      testID="LoanHistory"
    >
      <QueryState name="Loan history" query={{ ...query, data: entries }} size="screen">
        {() => (
          <Screen.FlashList
            data={rows}
            getItemType={(row) => typeof row}
            keyExtractor={(row) => (typeof row === 'string' ? row : row.id)}
            maintainVisibleContentPosition={{ disabled: true }}
            ListEmptyComponent={emptyState()}
            ListFooterComponent={
              isFetchNextPageError ? (
                <FailureMessage
                  body={t('LOAN_HISTORY.MORE_FAILED')}
                  isRetrying={query.isFetching}
                  onRetry={loadMore}
                />
              ) : null
            }
            ListHeaderComponent={
              hasFilters ? (
                <Filters onRangeChange={setRange} onTypeChange={setType} {...{ range, type }} />
              ) : null
            }
            onEndReached={() => {
              // An empty list is left to the effect above or to the button of the empty state.
              // After a failed page, scrolling doesn't ask again: the customer retries from the
              // footer.
              if (rows.length > 0 && hasNextPage && !isFetchNextPageError) loadMore();
            }}
            renderItem={({ item }) =>
              typeof item === 'string' ? (
                <Text
                  accessibilityRole="header"
                  spacingBottom={1}
                  spacingTop={5}
                  tone="neutral"
                  type="label2"
                >
                  {item}
                </Text>
              ) : (
                <LoanHistoryItem entry={item} />
              )
            }
          />
        )}
      </QueryState>
    </Screen>
  );
}
