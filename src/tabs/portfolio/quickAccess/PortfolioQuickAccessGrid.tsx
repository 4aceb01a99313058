/*
 * Draws the shortcut tiles of the portfolio: card, earning, borrowing and scheduled orders. Each
 * tile component runs its own hooks and hands the outcome to QuickAccessCard, either as a figure
 * with a label above it or as an invitation with a subtitle below it. Tiles share no state, so one
 * that is loading or absent doesn't hold up the others. The grid only lays them out and wraps
 * them, and a tile that returns null leaves its place to the next.
 */
import { quoteSelector } from '@frontend/app-core';
import { useScheduledActions } from '@frontend/cts-core';
import { useTextColor } from '@frontend/design-system-core';
import { Borrow, CreditCard, Earn, PlusCircle } from '@frontend/design-system-icons';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { keepFailure } from '@frontend/hooks';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { usePortfolioDetail } from '@frontend/portfolio-sdk';
import { Decimal } from 'decimal.js';
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { useActiveLoans } from '../../../money/borrow';
import { PAY_SCHEME, useOpenBixo } from '../../../money/pay';
import { useVorlanCardEntrypoint } from '../../../money/vorlanCard';
import { useBorrowDiscoveryVisibility } from '../../discoverCards';

import { EarnPieIcon } from './EarnPieIcon';
import { getEarning } from './earning';
import { QuickAccessCard } from './QuickAccessCard';
import { useTranslation } from './texts';

/**
 * Shared by the four plain icons. The pie in the earning tile is given a colour instead of a tone,
 * which is why that tile also calls useTextColor.
 */
const ICON = { size: 'lg', tone: 'brand' } as const;

export function BixoCardQuickAccess() {
  const { t } = useTranslation();
  const openBixo = useOpenBixo();
  const kind = useVorlanCardEntrypoint();
  const openHub = useOptionalRoute('VorlanCardHub');
  const openOnboarding = useOptionalRoute('VorlanCardOnboarding');
  // This hook sits inside a condition but still runs on each render, because no return comes
  // before it. A hook added below this line would be skipped while the flag is off, which breaks
  // React's rule of a constant hook order.
  if (!useBooleanFlag('bixoCardQuickAccess')) return null;
  // One lookup picks both the press action and the middle of the subtitle key, so the two can't
  // drift apart. For example, 'hidden' gives the Bixo opener and the key ending in CTA_SUBTITLE,
  // while 'loading' gives the same text but no action.
  const [open, subtitle] = {
    hub: [openHub, 'HUB'] as const,
    onboarding: [openOnboarding, 'ORDER'] as const,
    loading: [undefined, 'CTA'] as const,
    // Whoever has no card of this app may have one of the other.
    hidden: [() => void openBixo(PAY_SCHEME), 'CTA'] as const,
  }[kind];
  // Without an opener, onPress is undefined too, so the tile is shown but can't be pressed. The
  // arrow function passes undefined on purpose, so that nothing from the press reaches the opener
  // as a route parameter.
  return (
    <QuickAccessCard
      icon={<CreditCard {...ICON} />}
      isLoading={kind === 'loading'}
      onPress={open && (() => open(undefined))}
      subtitle={t(`PORTFOLIO.QUICK_ACCESS.BIXO.${subtitle}_SUBTITLE`)}
      value={t('PORTFOLIO.QUICK_ACCESS.BIXO.CTA_TITLE')}
    />
  );
}

export function EarnQuickAccess() {
  const { t } = useTranslation();
  const color = useTextColor({ tone: 'brand' });
  const openEarn = useOptionalRoute('EarnView');
  const onPress = openEarn && (() => openEarn());
  const { data, isLoading } = usePortfolioDetail();
  // Before the data arrives the empty list yields a percent of 0, so the tile falls through to the
  // invitation below, where isLoading shows it as a skeleton.
  const { value, percent } = getEarning(data?.assets ?? []);
  const worth = useFormattedAsset(value, useSelector(quoteSelector), { isOwn: true });
  // Existing earnings are shown even if the route is missing; the tile just can't be pressed then.
  // The invitation further down needs the route, as it would lead nowhere without it.
  if (percent > 0) {
    return (
      <QuickAccessCard
        icon={<EarnPieIcon color={color} percent={percent} size="lg" />}
        label={t('PORTFOLIO.QUICK_ACCESS.EARN.TITLE')}
        onPress={onPress}
        value={worth}
      />
    );
  }
  if (!onPress) return null;
  return (
    <QuickAccessCard
      icon={<Earn {...ICON} />}
      isLoading={isLoading}
      onPress={onPress}
      subtitle={t('PORTFOLIO.QUICK_ACCESS.EARN.CTA_SUBTITLE')}
      value={t('PORTFOLIO.QUICK_ACCESS.EARN.CTA_TITLE')}
    />
  );
}

export function BorrowQuickAccess() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const openLoans = () => navigation.navigate('LoanCentre');
  const { isVisible, isLoading } = useBorrowDiscoveryVisibility();
  const { asset, summary } = useActiveLoans();
  const balance = summary?.borvik_loan_balance;
  // A missing balance skips Decimal, which throws on undefined. The sign is dropped, so a balance
  // of -250.5 is formatted as 250.5.
  const borrowed = useFormattedAsset(balance && Decimal.abs(balance).toFixed(), asset ?? '', {
    isOwn: true,
  });
  const icon = <Borrow {...ICON} />;
  // Money already borrowed outranks the visibility rule, so a borrower keeps the way to the loans
  // even where the invitation would be hidden.
  if (balance) {
    return (
      <QuickAccessCard
        icon={icon}
        label={t('PORTFOLIO.QUICK_ACCESS.BORROW.TITLE')}
        onPress={openLoans}
        value={borrowed}
      />
    );
  }
  // While visibility is still loading the tile stays as a skeleton, and it goes away once the
  // answer is no.
  if (!isVisible && !isLoading) return null;
  return (
    <QuickAccessCard
      icon={icon}
      isLoading={isLoading}
      onPress={openLoans}
      subtitle={t('PORTFOLIO.QUICK_ACCESS.BORROW.CTA_SUBTITLE')}
      value={t('PORTFOLIO.QUICK_ACCESS.BORROW.CTA_TITLE')}
    />
  );
}

export const OrdersQuickAccess = memo(function OrdersQuickAccess() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The same value filters the query and is passed to the list screen, so the count on the tile
  // and the list behind it are about the same kind of order.
  const orderType = 'time_and_price';
  const { data: orders = [], isLoading, isError } = keepFailure(useScheduledActions({ orderType }));
  const icon = <PlusCircle {...ICON} />;
  const title = t('PORTFOLIO.QUICK_ACCESS.ORDERS.TITLE');
  const openOrders = () => navigation.navigate('ScheduledOrders', { orderType });
  // There may be some, and their screen says what is wrong.
  if (isError) return <QuickAccessCard icon={icon} onPress={openOrders} value={title} />;
  // The two tiles lead to different places: the count opens the existing orders, the invitation
  // opens the sheet for a new one. During loading the list is empty and the second is drawn, but
  // QuickAccessCard ignores presses until loading ends.
  return orders.length > 0 ? (
    <QuickAccessCard icon={icon} label={title} onPress={openOrders} value={String(orders.length)} />
  ) : (
    <QuickAccessCard
      icon={icon}
      isLoading={isLoading}
      onPress={() => navigation.navigate('OrderTypeSheet')}
      subtitle={t('PORTFOLIO.QUICK_ACCESS.ORDERS.CTA_SUBTITLE')}
      value={t('PORTFOLIO.QUICK_ACCESS.ORDERS.CTA_TITLE')}
    />
  );
});

/** Each entry decides by itself whether it has something to show. */
export const PortfolioQuickAccessGrid = memo(function PortfolioQuickAccessGrid() {
  return (
    <Layout gap={4} horizontal spacingBottom={4} spacingHorizontal={5} testID="QuickAccess" wrap>
      <BixoCardQuickAccess />
      <EarnQuickAccess />
      <BorrowQuickAccess />
      <OrdersQuickAccess />
    </Layout>
  );
});
