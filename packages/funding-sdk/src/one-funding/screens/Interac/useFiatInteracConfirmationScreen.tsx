/*
 * Lets the customer confirm an Interac deposit, which creates a request to be approved at the bank
 * afterwards. useSubmitBankDeposit supplies the order and the submission, and this code adds the
 * Interac call and a line on what comes next. createConfirmationScreen turns the result into the
 * screen's hook.
 */
import { type DepositOrder, selectResult } from '@frontend/zweb-internal-handlers';
import { createInteracRequest } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingDepComponents } from '../../context';
import { type Confirmation, createConfirmationScreen, useSubmitBankDeposit } from '../Confirmation';
import { useTranslation } from './texts';

function useRequestConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { submit, createOrder, confirmation } = useSubmitBankDeposit<DepositOrder>({
    isOnlyRequest: true,
    send: async (payload) =>
      selectResult(await createInteracRequest({ payload, options: requestOptions })),
  });
  // createOrder is undefined while no order can be made; that both disables the button and makes a
  // press do nothing.
  return {
    ...confirmation,
    canSubmit: createOrder !== undefined,
    handleConfirm: () => createOrder && void submit(createOrder()),
    extraContent: (
      <Text textAlign="center" tone="neutral" type="body3">
        {t('OneFunding.Interac.Next')}
      </Text>
    ),
  };
}

export const useFiatInteracConfirmationScreen = createConfirmationScreen(useRequestConfirmation);
