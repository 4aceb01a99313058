/*
 * Shows one company’s coming listing: its price, date, timeline and description, with a button to
 * place a pre-order or see the one already made. The route’s parameters are resolved to an id,
 * which yields both the listing and the customer’s own pre-order. The listing’s status then
 * decides whether there is a footer, and the pre-order decides which button it holds. A listing
 * that can’t be found, or a customer to whom listings aren’t offered, gets the same message.
 */
import { Share } from '@frontend/design-system-icons';
import {
  Actions,
  Button,
  Container,
  IconButton,
  Layout,
  QueryState,
  Screen,
  StateMessage,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useAccountData } from '../../../base/appLoading';
import { useOptionalRoute, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { handleDeeplink } from '../../../customer/notifications';
import { TradeAssetIcon } from '../../../markets/markets';
import {
  isIpoAcceptingPreOrders,
  isIpoOngoing,
  TextRow,
  useIsIposEnabled,
  useUpcomingIpos,
} from '../../trade';

import { IpoTimeline } from './IpoTimeline';
import { useTranslation } from './texts';
import {
  type DisplayedIpo,
  useIpoDisplayData,
  usePreOrderIpo,
  useResolveIpoId,
} from './useIpoDisplayData';

function UnknownIpo() {
  const { t } = useTranslation();
  // The list of listings may not be available as a route. The message then stands without a
  // button.
  const openList = useOptionalRoute('UpcomingIposView');
  return (
    <StateMessage
      action={openList && { text: t('IPO_DETAILS.UNKNOWN.BUTTON'), onPress: () => openList() }}
      body={t('IPO_DETAILS.UNKNOWN.BODY')}
      size="screen"
      title={t('IPO_DETAILS.UNKNOWN.TITLE')}
    />
  );
}

function Content({ ipo }: { ipo: DisplayedIpo }) {
  const { t } = useTranslation();
  const { daysLeft } = ipo;
  // The days left are added only before the listing and only when they are known. With 3 days left
  // the row shows the date, a comma and the text for 3; the check is against null, so a count of 0
  // is still shown.
  const isListed = !isIpoOngoing(ipo.status);
  // A final price takes the place of the range once there is one. The block about the company
  // needs a description or a prospectus, and Boolean() keeps a bare string from becoming a child
  // outside a Text, which React Native doesn’t accept.
  return (
    <Layout gap={5} spacingBottom={5} spacingTop={3}>
      <Layout align="center" gap={4} horizontal>
        <TradeAssetIcon asset={ipo.symbol} assetClass={ipo.assetClass} size="xl" />
        <Layout shrink>
          <Text accessibilityRole="header" type="heading3">
            {ipo.name}
          </Text>
          <Text tone="neutral">{ipo.symbol}</Text>
        </Layout>
      </Layout>
      <Container>
        {ipo.finalPrice ? (
          <TextRow label={t('IPO_DETAILS.FINAL_PRICE')} value={ipo.finalPrice} />
        ) : (
          <TextRow label={t('IPO_DETAILS.PRICE_RANGE')} value={ipo.priceRange} />
        )}
        <TextRow
          label={t('IPO_DETAILS.LISTING')}
          value={
            isListed || daysLeft === null
              ? ipo.anticipatedDate
              : `${ipo.anticipatedDate}, ${t('IPO_DETAILS.DAYS_LEFT', { count: daysLeft })}`
          }
        />
      </Container>
      <IpoTimeline status={ipo.status} />
      {Boolean(ipo.aboutDescription || ipo.prospectusUrl) && (
        <Container>
          <Layout gap={2}>
            <Text type="label1">{t('IPO_DETAILS.ABOUT')}</Text>
            {ipo.aboutDescription !== '' && <Text tone="neutral">{ipo.aboutDescription}</Text>}
            {ipo.prospectusUrl !== '' && (
              <TextLink
                onPress={() => void handleDeeplink(ipo.prospectusUrl)}
                text={t('IPO_DETAILS.PROSPECTUS')}
              />
            )}
          </Layout>
        </Container>
      )}
    </Layout>
  );
}

function Footer({ ipo, hasPreOrder }: { ipo: DisplayedIpo; hasPreOrder: boolean }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Called even when the button only leads to an existing order, since a hook can’t depend on
  // hasPreOrder.
  const { preorder } = usePreOrderIpo(ipo.symbol, ipo.assetClass);
  return (
    <Actions>
      {hasPreOrder ? (
        <Button
          onPress={() => navigation.navigate('IpoPreOrderDetails', { ipoId: ipo.id })}
          size="xxl"
          text={t('IPO_DETAILS.VIEW_ORDER')}
          tone="brand"
        />
      ) : (
        <Button onPress={preorder} size="xxl" text={t('IPO_DETAILS.PLACE_ORDER')} tone="brand" />
      )}
    </Actions>
  );
}

function ShareButton({ ipo }: { ipo: DisplayedIpo }) {
  const { t } = useTranslation();
  const open = useOptionalRoute('ShareAssetSheet');
  // Without a share sheet to open, the button is left out rather than shown without effect.
  if (!open) return null;
  return (
    <IconButton
      accessibilityLabel={t('IPO_DETAILS.SHARE')}
      icon={Share}
      onPress={() =>
        open({
          asset: { asset: ipo.symbol, asset_class: ipo.assetClass },
          companyName: ipo.name,
          shareSource: 'IpoDetails',
          shareType: 'ipo-details',
        })
      }
    />
  );
}

export function IpoDetailsView() {
  const navigation = useRootNavigation();
  const { enabled, isAwaited } = useIsIposEnabled();
  // Stands in for the list while isAwaited holds. Its data is blanked below, so that a profile
  // already at hand isn’t taken for loaded listings, while its loading and error state still reach
  // the page.
  const profile = useAccountData('profile');
  const ipos = useUpcomingIpos();
  const {
    displayedIpo: ipo,
    userPreOrder,
    isLoadingPreOrder,
  } = useIpoDisplayData(useResolveIpoId(useRouteParams<'IpoDetails'>()));
  const hasPreOrder = userPreOrder !== undefined;
  // An existing order can be viewed for as long as the listing is ongoing, but a new one can be
  // placed only while pre-orders are accepted. Until the customer’s order has loaded, hasPreOrder
  // is false for everybody, so the footer below also waits for isLoadingPreOrder; otherwise
  // somebody with an order could be offered a second one.
  const hasFooter = hasPreOrder ? isIpoOngoing(ipo?.status) : isIpoAcceptingPreOrders(ipo?.status);
  return (
    <Screen
      footer={
        ipo && hasFooter && !isLoadingPreOrder && <Footer hasPreOrder={hasPreOrder} ipo={ipo} />
      }
      header={
        <Screen.NavBar headerRight={ipo && <ShareButton ipo={ipo} />} onBack={navigation.goBack} />
      }
      scrollable
      spacingHorizontal={5}
      testID="IpoDetails"
    >
      <Screen.ScrollView>
        {enabled || isAwaited ? (
          <QueryState
            name="Coming listing"
            query={isAwaited ? { ...profile, data: undefined } : ipos}
            size="screen"
          >
            {() => (ipo ? <Content ipo={ipo} /> : <UnknownIpo />)}
          </QueryState>
        ) : (
          <UnknownIpo />
        )}
      </Screen.ScrollView>
    </Screen>
  );
}
