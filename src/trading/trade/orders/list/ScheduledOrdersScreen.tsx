/*
 * Shows the customer's orders in groups and leads on to the details of one or to a new order. Two
 * readings feed it: one follows the orderType of the route, while the other covers all orders, is
 * read again while the screen is shown, finds an order just placed and tells whether the filter
 * hides some. QueryState gets the texts for an empty and a failed reading and draws the list
 * otherwise. The list mixes headings, which are plain strings, with orders of three kinds, and an
 * error boundary around each row keeps a broken one from taking the others down.
 */
import { TargetPrice } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  ErrorBoundary,
  IncompleteMessage,
  Layout,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import { NotificationPermissionRequestSource } from '@frontend/monorepo-preference-center-legacy';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { NotificationPromo } from '../../../../customer/account';

import { idOf, isIpoPreOrderItem, isScheduledActionItem, type OrderItem } from '../orderItems';
import { IpoPreOrderRow } from '../rows/IpoPreOrderRow';
import { QueuedEquityOrderItem } from '../rows/QueuedEquityOrderItem';
import { ScheduledActionItem } from '../rows/ScheduledActionItem';
import { useTranslation } from '../texts';
import { useGroupedOrders } from '../useGroupedOrders';
import { useRecurringBuy } from '../useRecurringBuy';
import { useScheduledActionLimit } from '../useScheduledActionLimit';
import { useScheduledOrders } from '../useScheduledOrders';
import { assetOfQueuedOrder, useOpenNewestOrder } from './useOpenNewestOrder';

/**
 * The order of the checks matters. A heading has to leave first, because the guards use the in
 * operator, which throws on a string. A queued stock order has no mark of its own and is what
 * remains after the other two kinds.
 */
function Row({ item }: { item: string | OrderItem }) {
  const navigation = useRootNavigation();
  if (typeof item === 'string') {
    return (
      <Text accessibilityRole="header" spacingHorizontal={4} spacingVertical={4} type="heading6">
        {item}
      </Text>
    );
  }
  if (isIpoPreOrderItem(item)) return <IpoPreOrderRow preOrder={item} />;
  if (!isScheduledActionItem(item)) {
    return <QueuedEquityOrderItem asset={assetOfQueuedOrder(item)} order={item} />;
  }
  return (
    <ScheduledActionItem
      action={item}
      showNextOccurrence
      onPress={(action) => navigation.navigate('ActionDetails', { action })}
    />
  );
}

/**
 * A heading is its own key, so no two headings may read the same.
 */
const keyOf = (item: string | OrderItem) => (typeof item === 'string' ? item : idOf(item));
const Gap = () => <Layout spacingTop={1} />;

function NewOrderButton() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // At the limit the button can still be pressed, but it opens the notice in place of the choice
  // of order types.
  const { hasReachedMaxScheduledActions } = useScheduledActionLimit();
  return (
    <Button
      size="xxl"
      spacing={5}
      text={t('ORDERS.NEW')}
      onPress={() =>
        navigation.navigate(
          hasReachedMaxScheduledActions ? 'ScheduledLimitsReached' : 'OrderTypeSheet',
        )
      }
    />
  );
}

export function ScheduledOrdersScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The route can be opened without params; the empty object then stands in, and no new order is
  // looked for.
  const { orderType, openNewestAction = false } = useRouteParams<'ScheduledOrders'>() ?? {};
  const orders = useScheduledOrders(orderType);
  // Read whatever the filter says, since a new order may be of a type that the filter leaves out.
  const everything = useScheduledOrders('all');
  const { ordersData } = useGroupedOrders(orders.data ?? [], 'nextOccurrence');
  const { navigateToRecurring } = useRecurringBuy();
  useRereadWhileShown(everything.refetch);
  useOpenNewestOrder(everything.data, openNewestAction);

  // Until the filtered orders are known their count is NaN, and a comparison with NaN is false, so
  // nothing is said to be hidden too early. With 5 orders in all and 2 that pass the filter, 5 > 2
  // offers the way to show the rest.
  const hidesSome = (everything.data?.length ?? 0) > (orders.data?.length ?? Number.NaN);
  const showAll = {
    text: t('ORDERS.SHOW_ALL'),
    // Changes the filter of the screen that is already open, so going back still leaves the list
    // and does not return to the filtered one.
    onPress: () => navigation.setParams({ orderType: 'all' }),
  };
  const startSaving = {
    text: t('ORDERS.NEW_RECURRING_BUY'),
    onPress: () => navigateToRecurring({ displayedIn: 'ScheduledOrders' }),
  };
  // Decides on the footer, the scrolling and the place of the message about an incomplete reading,
  // so that all three agree with whether there are rows.
  const hasOrders = ordersData.length > 0;
  return (
    <Screen
      footer={hasOrders && <NewOrderButton />}
      header={<Screen.NavBar title={t('ORDERS.TITLE')} onBack={navigation.goBack} />}
      scrollable={hasOrders}
      // The rows' own padding brings their content in line with the button.
      spacingHorizontal={2}
      testID="ScheduledOrdersScreen"
    >
      <QueryState
        empty={{
          illustration: TargetPrice,
          title: t('ORDERS.EMPTY.TITLE'),
          body: t('ORDERS.EMPTY.BODY'),
          action: hidesSome ? showAll : startSaving,
        }}
        failure={{ title: t('ORDERS.ERROR.TITLE') }}
        name="Orders"
        // Above the list, the header of the screen would lie over what says so.
        query={{ ...orders, isIncomplete: orders.isIncomplete && !hasOrders }}
        size="screen"
      >
        {() => (
          <Screen.FlatList
            data={ordersData}
            ItemSeparatorComponent={Gap}
            keyExtractor={keyOf}
            ListFooterComponent={
              hidesSome ? <Button {...showAll} emphasis="none" spacingTop={5} /> : null
            }
            ListHeaderComponent={
              <Layout spacingHorizontal={4}>
                {orders.isIncomplete && <IncompleteMessage onRetry={() => void orders.refetch()} />}
                <NotificationPromo
                  source={NotificationPermissionRequestSource.Trading}
                  spacingBottom={4}
                />
              </Layout>
            }
            renderItem={({ item }) => (
              <ErrorBoundary name="Order" resetKey={keyOf(item)}>
                <Row item={item} />
              </ErrorBoundary>
            )}
          />
        )}
      </QueryState>
    </Screen>
  );
}
