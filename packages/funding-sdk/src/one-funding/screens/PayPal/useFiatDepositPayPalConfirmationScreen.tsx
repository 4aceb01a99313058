import { useOneFundingDepComponents } from '../../data/context';
import {
  type Confirmation,
  createConfirmationScreen,
  createDeposit,
  toDepositVerdict,
  useSubmitDeposit,
} from '../Confirmation';
import { useOneFundingSend } from '../shared';
import { usePayPalAccounts, useStartPayPalSession } from './payPalAccounts';
import { useTranslation } from './texts';

function usePayPalConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { SelectedItemCard } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const { chosen } = usePayPalAccounts();
  const startSession = useStartPayPalSession();
  const { submission, deposit, canSubmit } = useSubmitDeposit({
    async request(order, secondFactor) {
      const session = await startSession().catch((error: unknown) => ({ error }));
      // However it failed, no deposit has been asked for yet.
      if ('error' in session) return { status: 'failed', error: session.error };
      const payload = { ...order.payload, device_data: session.device_data };
      return toDepositVerdict(
        (await createDeposit({ ...order, payload }, secondFactor))?.transaction,
      );
    },
  });

  return {
    groupingMode: 'DepositConfirmationOverviewOneFunding',
    submission,
    canSubmit: canSubmit && chosen !== undefined,
    handleConfirm: () => deposit({ account_id: chosen?.account_id }),
    extraContent: (
      <SelectedItemCard
        itemDescription={chosen?.name}
        itemIcon={{ type: 'PayPal' }}
        itemTitle={t(`OneFunding.PayPal.Accounts.${chosen ? 'From' : 'Choose'}`)}
        onPress={submission.isSubmitting ? undefined : () => send({ type: 'LIST_ADDRESSES' })}
      />
    ),
  };
}

export const useFiatDepositPayPalConfirmationScreen =
  createConfirmationScreen(usePayPalConfirmation);
