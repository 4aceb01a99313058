/*
 * Confirms a deposit from a connected PayPal account. On confirmation it starts a PayPal session,
 * takes the device data from it and submits the order together with the chosen account. The shared
 * bank deposit hook supplies the order, the submission state and the rest of the screen. A failure
 * to start the session ends in a notification, before any order is created.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { ProviderUnavailableError } from '@frontend/linking';
import type { DepositOrder, DirectFundingRequest } from '@frontend/zweb-internal-handlers';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import {
  type Confirmation,
  createConfirmationScreen,
  createDeposit,
  useSubmitBankDeposit,
} from '../Confirmation';
import { useOneFundingSend } from '../shared';
import { usePayPalAccounts, useStartPayPalSession } from './payPalAccounts';
import { useTranslation } from './texts';

function usePayPalConfirmation(): Confirmation {
  const { t } = useTranslation();
  const { SelectedItemCard, Text } = useOneFundingDepComponents();
  const notify = useOneFundingDepHooks().useNotification();
  const send = useOneFundingSend();
  const { chosen, reference, holdDays } = usePayPalAccounts();
  const startSession = useStartPayPalSession();
  const { withMutex, isExecuting } = useAsyncMutex();
  const { submit, createOrder, confirmation } = useSubmitBankDeposit<
    DepositOrder & DirectFundingRequest
  >({
    // An empty answer from createDeposit passes on as undefined instead of throwing here.
    send: async (order) => (await createDeposit(order))?.transaction,
  });

  // Returning undefined turns a failed session start into an empty session, which confirm takes as
  // its sign to stop.
  function apologize(error: unknown): undefined {
    const isUnavailable = error instanceof ProviderUnavailableError;
    const problem = isUnavailable ? 'Connect.unavailable' : 'NotReached';
    notify({ tone: 'negative', text: t(`OneFunding.PayPal.${problem}`) });
  }

  async function confirm() {
    if (!createOrder || !chosen) return;
    const session = await startSession().catch(apologize);
    if (!session) return;
    const payload = { account_id: chosen.account_id, device_data: session.device_data };
    // The order is created after the session has started, so a failed start uses none up. Later
    // spreads win: a field of the order replaces one of the same name in reference.
    await submit({ ...reference, ...createOrder(), payload });
  }

  // The session starts before submit is called, so the submission state alone would leave the
  // screen looking idle during that wait. While either is busy, the account card can't be pressed
  // either.
  const isSubmitting = isExecuting || confirmation.submission.isSubmitting;
  return {
    ...confirmation,
    submission: { ...confirmation.submission, isSubmitting },
    canSubmit: Boolean(createOrder && chosen),
    handleConfirm: () => void withMutex(confirm),
    extraContent: (
      <>
        <SelectedItemCard
          itemDescription={chosen?.name}
          itemIcon={{ type: 'PayPal' }}
          itemTitle={t(`OneFunding.PayPal.Accounts.${chosen ? 'From' : 'Choose'}`)}
          onPress={isSubmitting ? undefined : () => send({ type: 'LIST_ADDRESSES' })}
        />
        {holdDays ? (
          <Text textAlign="center" tone="neutral" type="body3">
            {t('OneFunding.PayPal.Hold', { days: holdDays })}
          </Text>
        ) : null}
      </>
    ),
  };
}

export const useFiatDepositPayPalConfirmationScreen =
  createConfirmationScreen(usePayPalConfirmation);
