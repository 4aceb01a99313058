/*
 * Works out the receipt's fields once and passes them with the transaction to one of three
 * layouts. The subscription test comes first and so wins over the type; whatever matches neither
 * test gets the standard layout.
 */
import type { ExtendedConsolidatedTransaction } from '@frontend/portfolio-sdk';
import { isVorlanPlusSubscription } from '../../../customer/membershipStatus';
import { useReceiptFields } from './fields/useReceiptFields';
import { EjectionReceipt } from './layouts/EjectionReceipt';
import { StandardReceipt } from './layouts/StandardReceipt';
import { SubscriptionReceipt } from './layouts/SubscriptionReceipt';

export function TransactionReceipt({
  transaction,
  hideManageRecurring,
}: {
  transaction: ExtendedConsolidatedTransaction;
  hideManageRecurring?: boolean;
}) {
  const props = { transaction, receipt: useReceiptFields(transaction) };
  if (isVorlanPlusSubscription(transaction)) return <SubscriptionReceipt {...props} />;
  if (transaction.type === 'hybrid_earn_ejection') return <EjectionReceipt {...props} />;
  // Only this layout is told to hide the managing of recurring orders.
  return <StandardReceipt {...props} hideManageRecurring={hideManageRecurring} />;
}
