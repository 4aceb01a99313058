import { useTap } from '@frontend/app-core';
import { Warning } from '@frontend/design-system-icons';
import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../positionDetail/texts';
import { isCashoutDisabled$, isTradingDegraded$, isTradingDisabled$ } from './statusStore';

/** Why orders don't go through, or only slowly. */
export function StatusNotice() {
  const { t } = useTranslation();
  const isOffline = useTap(isCashoutDisabled$);
  const isDisabled = useTap(isTradingDisabled$);
  const isDegraded = useTap(isTradingDegraded$);
  const state = isOffline ? 'OFFLINE' : isDisabled ? 'DISABLED' : isDegraded && 'DEGRADED';
  if (!state) return null;
  return (
    <Layout spacingHorizontal={5}>
      <Notification icon={Warning} size="sm" text={t(`FUTURES.STATUS.${state}`)} tone="warning" />
    </Layout>
  );
}
