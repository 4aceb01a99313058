/*
 * Shows what pays for a trade as a small icon: the asset's own if a balance was matched to the
 * payment label, otherwise a bank.
 */
import { Bank } from '@frontend/design-system-icons';
import { CircleIcon } from '@frontend/design-system-ui-kit-mobile';
import { TradeAssetIcon } from '../../../../markets/markets';
import type { PaymentMethodIcon } from './paymentMethods';

export const ApprovalPaymentMethodIconView = ({ icon }: { icon: PaymentMethodIcon }) =>
  icon.type === 'asset' ? (
    <TradeAssetIcon asset={icon.code} assetClass={icon.assetClass} size="sm" />
  ) : (
    <CircleIcon emphasis="low" icon={Bank} size="sm" tone="primary" />
  );
