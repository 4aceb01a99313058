import type { AssetReference } from '@frontend/trading-utils';
import { PaymentMethodButton } from '../define/PaymentMethodButton';

/** Only what pays in the offer's own currency is covered. */
export const PayWith = ({ currency }: { currency: AssetReference }) => (
  <PaymentMethodButton allowedAssets={[currency]} />
);
