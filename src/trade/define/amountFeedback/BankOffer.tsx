/*
 * Offers an already linked bank as the way to pay, in a note whose button selects that bank. The
 * trade comes from the form and only decides whether and how the note is shown.
 */
import { PlaidCtaNote } from '../../panels/PlaidCtaNote';
import { useSelectPaymentMethod } from '../../payment/useSelectPaymentMethod';
import { involves } from '../form/trade';
import type { DefineForm } from '../form/useDefineForm';

/** Where the balance falls short, a linked bank can pay. */
export function BankOffer({ form: { trade } }: { form: DefineForm }) {
  const { selectablePaymentMethods, selectPaymentMethod } = useSelectPaymentMethod();
  // Until the payment methods have loaded this list is empty, so nothing is rendered.
  const banks = [...(selectablePaymentMethods.data?.achPlaid.values() ?? [])];
  // The first bank in the map's order wins; one with the status `needs_update` is passed over.
  const bank = banks.find(({ status }) => status !== 'needs_update');
  if (!bank || involves(trade, 'equity')) return null;
  return (
    <PlaidCtaNote
      onAction={() => selectPaymentMethod(bank)}
      receiveAsset={trade.receiveAsset?.asset}
      scheduledOrderType={trade.scheduledOrderType}
      spendAsset={trade.spendAsset?.asset}
      variant="selectPlaid"
    />
  );
}
