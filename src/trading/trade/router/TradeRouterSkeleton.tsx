/*
 * Shows a placeholder price list until a route's code chunk has loaded, then hands over to the
 * children.
 */
import { useChunk } from '@frontend/app-core';
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import type { RegisteredRoute } from '../../../base/registry';
import { PriceListItemSkeletonList } from '../../../markets/markets';

export function TradeRouterSkeleton() {
  const navigation = useRootNavigation();
  // The stack isn't mounted yet, so the placeholder brings its own close button; without it the
  // customer couldn't close the flow from here while the chunk loads.
  return (
    <Screen
      header={<Screen.NavBar onClose={() => navigation.goBack()} useClassicBackground />}
      showHeaderDivider
      tone="primary"
    >
      <PriceListItemSkeletonList />
    </Screen>
  );
}

/** A failure is left to the route, which offers to try again. */
export function SkeletonUntilLoaded({
  route,
  children,
}: {
  route: RegisteredRoute;
  children: ReactNode;
}) {
  const { module, hasFailed } = useChunk(route.chunk);
  return module || hasFailed ? children : <TradeRouterSkeleton />;
}
