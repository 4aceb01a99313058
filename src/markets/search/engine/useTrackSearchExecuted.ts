/*
 * Reports an executed search to tracking, with its term, the number of results and whether
 * equities are enabled. The last reported term is held in a ref, so a later change in the count
 * does not report it again.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useRef } from 'react';
import { useIsEquitiesEnabled } from '../../markets';

interface Search {
  searchTerm?: string;
  searchedResultsDisplayedLength: number;
  isLoading?: boolean;
}

/** Once for a term, when its results are there. */
export function useTrackSearchExecuted({
  searchTerm = '',
  searchedResultsDisplayedLength,
  isLoading = false,
}: Search): void {
  const isEquitiesEnabled = useIsEquitiesEnabled().enabled;
  const lastTracked = useRef('');

  useEffect(() => {
    // Clearing the field forgets the term, so "btc", cleared and typed again, is reported twice.
    if (searchTerm === '') lastTracked.current = '';
    if (searchTerm === lastTracked.current || isLoading) return;
    lastTracked.current = searchTerm;
    trackingPlan.searchExecuted({
      searchKeywords: searchTerm,
      resultsReturnedCount: searchedResultsDisplayedLength,
      isEquitiesEnabled,
    });
  }, [searchTerm, isEquitiesEnabled, isLoading, searchedResultsDisplayedLength]);
}
