import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { useIsVip } from '@frontend/rewards-core';
import { useGetUserStatus } from '@frontend/zweb-internal-handlers';
import type { ReactNode } from 'react';
import { LoyaltyDashboardGradient, LoyaltyDashboardVipHeroBackground } from './backgrounds';
import { LoyaltyDashboardPointsHeader } from './LoyaltyDashboardPointsHeader';
import { LoyaltyFrame } from './LoyaltyFrame';
import { LoyaltyNavigationHeader } from './LoyaltyNavigationHeader';

/** The slot holds the app’s tab navigator, with the tabs below their bar. */
export function LoyaltyDashboardScreen({ tabsNavigatorSlot }: { tabsNavigatorSlot: ReactNode }) {
  const status = useGetUserStatus();
  const isVip = useIsVip();
  // The customer comes back from a trade or a deposit that brought some.
  useVisibleEffect(() => void status.refetch({ cancelRefetch: false }), []);
  return (
    <LoyaltyFrame
      bottomPadding={false}
      header={
        <>
          {isVip ? <LoyaltyDashboardVipHeroBackground /> : <LoyaltyDashboardGradient />}
          <LoyaltyNavigationHeader showBackground={false} variant="dashboard" />
        </>
      }
      testID="LoyaltyDashboard"
    >
      <LoyaltyDashboardPointsHeader currentPoints={status.data?.tierPoints} />
      <Layout flex>{tabsNavigatorSlot}</Layout>
    </LoyaltyFrame>
  );
}
