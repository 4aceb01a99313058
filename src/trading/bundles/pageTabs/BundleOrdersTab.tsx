/*
 * Loads the scheduled orders of a bundle and passes them to the card that lists them. The query
 * waits for an account that can trade and for the bundle, and the same two conditions decide
 * whether anything is drawn. Its data is reread while the tab is shown.
 */
import { useScheduledActions } from '@frontend/cts-core';
import { FailureMessage } from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useTranslation } from '../texts';
import { RecurringBuyCard } from './RecurringBuyCard';

const MAX_ACTIONS = 10;

export function BundleOrdersTab({
  canAccountTrade,
  referenceBundle,
}: {
  canAccountTrade: boolean;
  referenceBundle: ReferenceBundle | undefined;
}) {
  const { t } = useTranslation();
  // Runs before the early return to keep the order of hooks, so enabled has to hold the query back
  // while the bundle and its name are missing.
  const scheduled = useScheduledActions(
    { filterByAssetName: referenceBundle?.asset, orderType: 'all' },
    { enabled: canAccountTrade && referenceBundle !== undefined },
  );
  useRereadWhileShown(scheduled.refetch);
  if (!canAccountTrade || !referenceBundle) return null;
  // A failed reread keeps the orders already on screen, because the message needs data to be
  // absent. A paused query counts as a failure here; otherwise the placeholder would stay for as
  // long as the pause lasts.
  if (!scheduled.data && (scheduled.isError || scheduled.isPaused)) {
    return (
      <FailureMessage onRetry={() => void scheduled.refetch()} title={t('BUNDLES.ORDERS.ERROR')} />
    );
  }
  const actions = scheduled.scheduledSanitizedActions
    .slice(0, MAX_ACTIONS)
    .filter(({ trigger }) => trigger.type === 'time');
  return <RecurringBuyCard actions={actions} asset={referenceBundle} isLoading={!scheduled.data} />;
}
