/*
 * Draws one of five things below the rows, chosen in order: with no rows, a failure or skeletons
 * for the whole screen; with more pages to come, a short failure or two skeleton rows; otherwise
 * the closing line. It keeps no state, for all it needs comes in `pages`.
 */
import { FailureMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import { PriceListItemSkeletonList } from '../../../markets/markets';
import { useTranslation } from '../texts';
import type { TransactionPages } from './useTransactionPages';

/** What stands below the rows: the wait for more of them, why they don't come, or the end. */
export function ListEnd({ pages }: { pages: TransactionPages }) {
  const { t } = useTranslation();
  const { rows, hasNextPage, isFailing, isFetching, retry } = pages;
  // Both failures share one retry, which shows as busy during any fetch of the list.
  const failure = { isRetrying: isFetching, onRetry: retry };
  if (!rows) {
    return isFailing ? (
      <FailureMessage
        {...failure}
        body={t('TRANSACTIONS.ALERTS.ERROR.BODY')}
        size="screen"
        title={t('TRANSACTIONS.ALERTS.ERROR.TITLE')}
      />
    ) : (
      <PriceListItemSkeletonList numToDisplay={8} />
    );
  }
  if (hasNextPage) {
    return isFailing ? (
      <FailureMessage {...failure} body={t('TRANSACTIONS.MORE_FAILED')} />
    ) : (
      <PriceListItemSkeletonList numToDisplay={2} spacingHorizontal={9} />
    );
  }
  // Entries can be undefined, so a list without one real row gets no closing line.
  return (
    rows.some(Boolean) && (
      <Text spacingVertical={7} textAlign="center" tone="neutral" type="body3">
        {t('TRANSACTIONS.END')}
      </Text>
    )
  );
}
