/*
 * Shows an order's status as a small badge: orderStatus supplies text, tone and icon, and without
 * a status it is a skeleton with a dash for its text.
 */
import { Badge } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { formatOrderStatus, getOrderStatusLook } from './orderStatus';

export function OrderStatusBadge({ status, skeleton }: { status?: string; skeleton?: boolean }) {
  const { t } = useTranslation();
  const { tone, icon } = getOrderStatusLook(status);
  return (
    <Badge
      iconLeft={icon}
      size="sm"
      skeleton={!status || skeleton}
      text={status ? formatOrderStatus(status, t) : '-'}
      tone={tone}
    />
  );
}
