/*
 * Lists the customer's price alerts page by page, with states for loading, failure and an empty
 * list. `useAlerts` joins the loaded pages into one list and passes the rest of the query through,
 * which both `QueryState` and the paging read. Each row has its own error boundary, so an alert
 * that can't be drawn doesn't take the list with it.
 */
import { TargetPrice } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  ErrorBoundary,
  FailureMessage,
  QueryState,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import { getCurrentRoute, useRootNavigation } from '../../../base/navigation';
import { PushOffBanner } from '../pushPermission';
import { useTranslation } from '../texts';
import { isPriceAlert } from '../trigger';
import { PriceAlertListItem, PriceAlertListItemSkeleton } from './PriceAlertListItem';
import { usePriceAlertsInfiniteQuery } from './usePriceAlertsInfiniteQuery';

const PLACEHOLDERS = [1, 2, 3];

function useAlerts() {
  const query = usePriceAlertsInfiniteQuery();
  // Stays undefined until the first page has come, so that loading isn't mistaken for an empty
  // list. A page without a result adds nothing.
  const listed = query.data?.pages.flatMap(({ data }) => data?.result?.items ?? []);
  // An alert that is set between two pages pushes another onto both.
  const data = listed && [...new Map(listed.map((alert) => [alert.id, alert])).values()];
  // The map keeps a repeated alert at its first place with the values read last, so pages of A, B
  // and B, C give A, B, C. The filter comes after that, and a page may thus add fewer rows than it
  // holds.
  return { ...query, data: data?.filter(isPriceAlert) };
}

/** The customer's alerts, for the body of a `Screen` that scrolls. */
export function ManageAlertsContent() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const alerts = useAlerts();
  const { hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = alerts;
  // With `cancelRefetch: false` a fetch that is under way is left to finish; a reread would
  // otherwise cut off a further page that is just loading.
  useRereadWhileShown(() => alerts.refetch({ cancelRefetch: false }));

  const newAlert = {
    text: t('NOTIFICATIONS.PRICE_ALERTS.NEW'),
    // The current route is read on the press, so the creation flow ends at whichever screen shows
    // this list.
    onPress: () =>
      navigation.navigate('Search', { variant: 'priceAlerts', navigateOnClose: getCurrentRoute() }),
  };
  const more = isFetchNextPageError ? (
    <FailureMessage isRetrying={isFetching} onRetry={() => void fetchNextPage()} />
  ) : (
    <PriceAlertListItemSkeleton />
  );

  return (
    <QueryState
      empty={{
        illustration: TargetPrice,
        title: t('NOTIFICATIONS.NO_ALERTS.TITLE'),
        body: t('NOTIFICATIONS.NO_ALERTS.SUBTITLE'),
        action: newAlert,
      }}
      failure={{ title: t('NOTIFICATIONS.PRICE_ALERTS.ERROR.LIST') }}
      name="Price alerts"
      query={alerts}
      size="screen"
      skeleton={PLACEHOLDERS.map((key) => <PriceAlertListItemSkeleton key={key} />)}
    >
      {(data) => (
        <>
          <Screen.FlatList
            data={data}
            keyExtractor={({ id }) => id}
            ListFooterComponent={hasNextPage ? more : null}
            ListHeaderComponent={PushOffBanner}
            renderItem={({ item }) => (
              <ErrorBoundary name="Price alert" resetKey={item.id}>
                <PriceAlertListItem alert={item} />
              </ErrorBoundary>
            )}
            onEndReached={() => {
              // After a failed page scrolling doesn't ask again, or each arrival at the end would
              // repeat the request; the retry in the footer does.
              if (hasNextPage && !isFetchNextPageError) void fetchNextPage();
            }}
          />
          <Screen.Footer>
            <Button {...newAlert} size="xxl" spacingVertical={5} />
          </Screen.Footer>
        </>
      )}
    </QueryState>
  );
}
