/*
 * The cards for products inside the app: perpetuals, recurring buys, IPOs and props. Each one asks
 * its own hooks whether the product is there for this customer and returns null if not, which also
 * keeps it out of the section's count. Where a card depends on the customer's orders, these choose
 * both its description and the screen it leads to.
 */
import { useScheduledActions } from '@frontend/cts-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { CardIcon } from '../../../components/CardIcon';
import { useIsFuturesEnabled, useIsFuturesStarting } from '../../../markets/futures';
import { useFuturesOrderCallbacks, useGetMaxLeverage } from '../../../trading/futures';
import { useIposService, useRecurringBuy, useUserIpoPreOrders } from '../../../trading/trade';

import { useTranslation } from '../texts';
import { type CardVariantProps, ICON_SIZE } from './appCards';
import { MoreCard } from './MoreCard';
import { useRecurringBuyInfo } from './useRecurringBuyInfo';

const hasPerps$ = defineLastAnswer('has_perps', [true, false]);

export function useMorePerpsCardVisible() {
  const isStarting = useIsFuturesStarting();
  const isEnabled = useIsFuturesEnabled();
  // While futures are starting, `isEnabled` isn't an answer yet, so undefined is handed over in
  // its place. With no answer at all, the card stays hidden.
  const visible = useLastAnswer(hasPerps$, isStarting ? undefined : isEnabled) ?? false;
  return { visible, isStarting };
}

export function MorePerpsCard({ variant }: CardVariantProps) {
  const { t } = useTranslation();
  const { visible, isStarting } = useMorePerpsCardVisible();
  // The text shows a whole number: 4.6 reads as 5.
  const leverage = Math.round(useGetMaxLeverage());
  const { predict } = useFuturesOrderCallbacks();
  if (!visible) return null;
  // The card can be visible before futures have started, if the last answer was yes. It is
  // disabled until then, as there is nothing to open yet.
  return (
    <MoreCard
      description={t('MORE.CARDS.PERPS.DESCRIPTION', { leverage })}
      disabled={isStarting}
      icon={<CardIcon iconName="PerpetualFutures" size={ICON_SIZE} />}
      onPress={predict}
      title={t('MORE.CARDS.PERPS.TITLE_V2')}
      trackingId="MorePerpsCard"
      variant={variant}
    />
  );
}

/** Leads to a first order where there is none; until that is known, to the list of them. */
export function MoreRecurringBuysCard({ variant }: CardVariantProps) {
  const navigation = useRootNavigation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { navigateToRecurring } = useRecurringBuy();
  // Asks only for a signed-in customer. The hook itself has to run in either case, so the check
  // for null comes further down.
  const { scheduledSanitizedActions, data } = useScheduledActions(
    { orderType: 'time' },
    { enabled: isAuthenticated },
  );
  const { titleInfo, nextRecurringOrder } = useRecurringBuyInfo(scheduledSanitizedActions);
  if (!isAuthenticated) return null;
  // `data &&` holds the description back until the orders have arrived; an empty list before that
  // would read as having none. The press compares the length with 0 strictly, so missing data
  // leads to the list and not to a new order.
  return (
    <MoreCard
      description={data && nextRecurringOrder}
      icon={<CardIcon iconName="RecurringBuy" size={ICON_SIZE} />}
      onPress={() =>
        data?.length === 0
          ? navigateToRecurring({ displayedIn: 'More' })
          : navigation.navigate('ScheduledOrders', { orderType: 'time' })
      }
      title={titleInfo}
      trackingId="MoreRecurringBuysCard"
      variant={variant}
    />
  );
}

export function MoreIposCard({ variant }: CardVariantProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const { isIposEnabled } = useIposService();
  // Orders that haven't loaded count as zero. Until they arrive, the card shows its general
  // description and leads to the upcoming IPOs; with two orders it names the number and leads to
  // the scheduled orders.
  const count = useUserIpoPreOrders(isAuthenticated).data?.length ?? 0;
  if (!isIposEnabled) return null;
  return (
    <MoreCard
      description={
        count > 0 ? t('MORE.CARDS.IPOS.ORDERS', { count }) : t('MORE.CARDS.IPOS.DESCRIPTION')
      }
      icon={<CardIcon iconName="Stocks" size={ICON_SIZE} />}
      onPress={() =>
        count > 0 ? navigation.navigate('ScheduledOrders') : navigation.navigate('UpcomingIposView')
      }
      title={t('MORE.CARDS.IPOS.TITLE')}
      trackingId="MoreIposCard"
      variant={variant}
    />
  );
}

export function MorePropsCard({ variant }: CardVariantProps) {
  const { t } = useTranslation();
  // Undefined where the route isn't there, and then there is no card.
  const open = useOptionalRoute('Props');
  if (!open) return null;
  return (
    <MoreCard
      description={t('MORE.CARDS.PROPS.DESCRIPTION')}
      icon={<CardIcon iconName="Trophy" size={ICON_SIZE} />}
      onPress={() => open()}
      title={t('MORE.CARDS.PROPS.TITLE')}
      trackingId="MorePropsCard"
      variant={variant}
    />
  );
}
