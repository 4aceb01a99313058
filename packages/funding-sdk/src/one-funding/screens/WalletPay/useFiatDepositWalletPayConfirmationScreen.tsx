/*
 * Confirms a bank deposit that is paid from a wallet: the host's wallet hook authorizes the
 * payment, and its payload goes out with the order. A confirm first makes sure that a deposit may
 * begin, then builds the order, asks the wallet for that order's amount and asset, and submits
 * only if a payload came back. Without the host's hook there is nothing to authorize with, so the
 * button stays off.
 */
import { useAsyncMutex } from '@frontend/hooks';
import type { DepositOrder, DirectFundingRequest } from '@frontend/zweb-internal-handlers';
import {
  useFundingSDKContext,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import {
  type Confirmation,
  createConfirmationScreen,
  createDeposit,
  useSubmitBankDeposit,
} from '../Confirmation';
import { useOneFundingLogger } from '../shared';
import { useTranslation } from './texts';

/** Whoever closes the wallet's sheet has paid nothing, and knows it. */
const isClosedByCustomer = (error: unknown) =>
  error instanceof Error && /cancel/i.test(error.message);

function useWalletPayConfirmation(): Confirmation {
  // The compiler takes no hook that is handed in; the host's is the same at every render.
  'use no memo';
  const { t } = useTranslation();
  const { SelectedItemCard } = useOneFundingDepComponents();
  const notify = useOneFundingDepHooks().useNotification();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { authorize } = useFundingSDKContext().sdkHooks?.useWalletPay?.() ?? {};
  const sdkMethod = useFundingSelectedSDKMethod();
  const { withMutex, isExecuting } = useAsyncMutex();
  const { submit, mayBegin, createOrder, confirmation } = useSubmitBankDeposit<
    DepositOrder & DirectFundingRequest
  >({ send: async (order) => (await createDeposit(order))?.transaction });

  async function confirm() {
    // mayBegin is asked last, but before the wallet is: a start that it refuses is never put to
    // the wallet.
    if (!createOrder || !authorize || !sdkMethod || !mayBegin()) return;
    const order = createOrder();
    const payment = { total: order.amount, currencyCode: order.asset };
    // Both kinds of failure end in undefined, so nothing is submitted below. A message such as
    // "Cancelled" ends quietly; another error is logged and told to the customer.
    const payload = await authorize(payment).catch((error: unknown) => {
      if (isClosedByCustomer(error)) return undefined;
      logErrorWithExtras(error, 'The wallet could not be asked');
      notify({ tone: 'negative', text: t('OneFunding.WalletPay.NotAsked') });
      return undefined;
    });
    if (payload) await submit({ ...order, method: sdkMethod.name, payload });
  }

  // The wallet is asked before submit runs, so the mutex's own flag has to cover that wait.
  const isSubmitting = isExecuting || confirmation.submission.isSubmitting;
  return {
    ...confirmation,
    submission: { ...confirmation.submission, isSubmitting },
    canSubmit: Boolean(createOrder && authorize),
    handleConfirm: () => void withMutex(confirm),
    extraContent: sdkMethod && (
      <SelectedItemCard
        itemDescription={sdkMethod.texts.description}
        itemIcon={sdkMethod.icon}
        itemTitle={sdkMethod.texts.displayName}
      />
    ),
  };
}

export const useFiatDepositWalletPayConfirmationScreen =
  createConfirmationScreen(useWalletPayConfirmation);
