/*
 * Shows the customer’s pre-order for one listing, from its placing to the shares allotted. The
 * order is found by the listing’s id and read again while the screen is shown, so its status can
 * change under the customer’s eyes. The listing is looked up separately, for the timeline and to
 * tell whether cancelling is still allowed. The facts come from the order alone and stay visible
 * when the listing isn’t at hand.
 */
import {
  Actions,
  Button,
  Container,
  Layout,
  QueryState,
  Screen,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import { useRereadWhileShown } from '@frontend/hooks';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { TradeAssetIcon } from '../../../markets/markets';
import {
  type IpoPreOrder,
  isIpoPreOrderCancellationAllowed,
  isIpoPreOrderLive,
  TextRow,
  useUserIpoPreOrder,
} from '../../trade';

import { IpoTimeline } from './IpoTimeline';
import { hasText, useTranslation } from './texts';
import { useIpoDisplayData } from './useIpoDisplayData';

function Facts({ order }: { order: IpoPreOrder }) {
  const { t } = useTranslation();
  // Two formatters are needed: the amount paid and the cost are in the quote currency, while the
  // allotted shares are counted in the asset itself.
  const formatMoney = useAssetFormatter(order.quoteCurrency, { isOwn: true });
  const formatShares = useAssetFormatter(
    { asset: order.asset, asset_class: order.assetClass },
    { isOwn: true },
  );
  const formatDate = useDateTimeFormatter('medium', 'date');
  // The key is built from the backend’s status, for instance
  // IPO_DETAILS.ORDER.STATUS.cancel_requested_with_vendor. A status without a text of its own
  // falls back to the one for an ended order, so a new status that means something else needs its
  // text added.
  const statusKey = `IPO_DETAILS.ORDER.STATUS.${order.status}`;
  return (
    <Container>
      <TextRow
        label={t('IPO_DETAILS.ORDER.STATUS')}
        value={t(hasText(statusKey) ? statusKey : 'IPO_DETAILS.ORDER.STATUS.ended')}
      />
      {order.quoteAmount && (
        <TextRow label={t('IPO_DETAILS.ORDER.AMOUNT')} value={formatMoney(order.quoteAmount)} />
      )}
      {order.createdAt && (
        <TextRow
          label={t('IPO_DETAILS.ORDER.PLACED')}
          value={formatDate(new Date(order.createdAt))}
        />
      )}
      {order.allotment && (
        <>
          <TextRow
            label={t('IPO_DETAILS.ALLOTTED.SHARES')}
            value={formatShares(order.allotment.shares)}
          />
          <TextRow
            label={t('IPO_DETAILS.ALLOTTED.COST')}
            value={formatMoney(order.allotment.cost)}
          />
        </>
      )}
    </Container>
  );
}

function Footer({ order, canCancel }: { order: IpoPreOrder; canCancel: boolean }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { id: orderId, ipoId, asset, assetClass } = order;
  // An allotment comes before canCancel: once there are shares, the button leads to their asset
  // page and cancelling is no longer offered. An order with neither gets no footer content.
  if (order.allotment) {
    return (
      <Actions>
        <Button
          onPress={() => navigate('Asset', { assetName: asset, assetClass })}
          size="xxl"
          text={t('IPO_DETAILS.ALLOTTED.SEE')}
        />
      </Actions>
    );
  }
  return canCancel ? (
    <Actions>
      <Button
        emphasis="medium"
        onPress={() => navigate('ConfirmCancelOrderPanel', { ipoId, orderId, fromSwipe: false })}
        size="xxl"
        text={t('IPO_DETAILS.CANCEL_ORDER')}
        tone="negative"
      />
    </Actions>
  ) : null;
}

/** The customer's latest pre-order of a company's shares, up to what became of it. */
export function IpoPreOrderDetailsView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { ipoId } = useRouteParams<'IpoPreOrderDetails'>();
  const query = useUserIpoPreOrder(ipoId);
  const { displayedIpo: ipo } = useIpoDisplayData(ipoId);
  // With cancelRefetch set to false, a request already under way is left to finish instead of
  // being dropped and started again. Only the order is read again here, not the listing.
  useRereadWhileShown(() => void query.refetch({ cancelRefetch: false }));
  const order = query.data;
  // Until the order has loaded, or when there is none, it counts as not live. That hides the note
  // about held money, the timeline and the cancel button together.
  const isLive = order ? isIpoPreOrderLive(order) : false;
  // All three conditions have to hold. An order can still be live after its cancelling was
  // requested, so that status is ruled out by name to keep the customer from asking twice; the
  // last condition depends on the listing and not on the order.
  const canCancel =
    isLive &&
    order?.status !== 'cancel_requested_with_vendor' &&
    isIpoPreOrderCancellationAllowed(ipo?.status);
  return (
    <Screen
      footer={order && <Footer canCancel={canCancel} order={order} />}
      header={<Screen.NavBar onBack={navigation.goBack} title={t('IPO_DETAILS.ORDER.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="IpoPreOrderDetails"
    >
      <Screen.ScrollView>
        <QueryState name="Pre-order" query={query} size="screen">
          {(found) =>
            found ? (
              <Layout gap={5} spacingBottom={5} spacingTop={3}>
                <Layout align="center" gap={4} horizontal>
                  <TradeAssetIcon asset={found.asset} assetClass={found.assetClass} size="xl" />
                  <Layout shrink>
                    <Text accessibilityRole="header" type="heading3">
                      {found.name}
                    </Text>
                    <Text tone="neutral">{found.asset}</Text>
                  </Layout>
                </Layout>
                <Facts order={found} />
                {isLive && (
                  <Text tone="neutral" type="body2">
                    {t('IPO_DETAILS.ORDER.HELD')}
                  </Text>
                )}
                {isLive && ipo && <IpoTimeline status={ipo.status} />}
              </Layout>
            ) : (
              <StateMessage
                action={{
                  text: t('IPO_DETAILS.NO_ORDER.BUTTON'),
                  // The id of the listing is called ipoId on this route and id on the other. The
                  // page it opens is where a pre-order can be placed.
                  onPress: () => navigation.navigate('IpoDetails', { id: ipoId }),
                }}
                body={t('IPO_DETAILS.NO_ORDER.BODY')}
                size="screen"
                title={t('IPO_DETAILS.NO_ORDER.TITLE')}
              />
            )
          }
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
