/*
 * Confirms a deposit paid with the selected card, including the check that the card's issuer may
 * ask for. The shared bank deposit hook sends the order and follows it; this code supplies how to
 * create the deposit, how to judge its status and how to let the customer answer the issuer. The
 * answers are remembered by payment id, so that a failure can be explained by what happened during
 * the check.
 */
import type { Verdict } from '@frontend/money-action';
import type {
  DepositOrder,
  DirectFundingRequest,
  FundingStatusEntry,
} from '@frontend/zweb-internal-handlers';
import { useRef } from 'react';
import { getCardName } from '../../../cards/cardLook';
import { WorldPayErrorType } from '../../../core/constants';
import { WorldPayError } from '../../../core/utils';
import { CARD_ICON } from '../../../core/utils/cardIcon';
import { directFundingUpdateDepositRequest } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  useFundingSDKPrivateStore,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import {
  type Confirmation,
  createConfirmationScreen,
  createDeposit,
  findDeposit,
  toDepositVerdict,
  useSubmitBankDeposit,
} from '../Confirmation';
import { useAddressLabel } from './cards';
import { useIssuerCheck } from './useIssuerCheck';

/**
 * Joins the common order fields with the request that carries the method and card payload, since
 * both go out in one call.
 */
type CardOrder = DepositOrder & DirectFundingRequest;

function useCardConfirmation(): Confirmation {
  const { SelectedItemCard } = useOneFundingDepComponents();
  const { challengeReturnURL } = useOneFundingDepHooks().useWorldPay();
  const { asset = '', name: method = '', texts } = useFundingSelectedSDKMethod() ?? {};
  const card = useFundingSDKPrivateStore((store) => store.sdkPaymentMethodForAsset?.selectedCard);
  const { addressLabel } = useAddressLabel(card ?? {});
  const { page, askUntil } = useIssuerCheck();

  // Needs just the payment's id, as asset and method come from the selected method.
  const cancel = (payment_id: string) =>
    directFundingUpdateDepositRequest({
      payload: { asset, method, payload: { payment_id, status: 'cancelled' } },
      options: requestOptions,
    });

  /** How the customer's answer to their issuer ended, by the payment's id. */
  const answers = useRef(new Map<string, 'over' | 'left'>());

  // Changes nothing but failed verdicts. For a payment whose answer was 'left' the error is 'Card
  // check left', for 'over' it is 'Card check refused', and without a recorded answer it is the
  // general card deposit error. The answers live in a ref, so recording one causes no render.
  function toVerdict(entry: FundingStatusEntry | undefined): Verdict<FundingStatusEntry> {
    const verdict = toDepositVerdict(entry);
    if (verdict.status !== 'failed') return verdict;
    const answer = answers.current.get(entry?.request_id ?? '');
    const error = answer && (answer === 'left' ? 'Card check left' : 'Card check refused');
    return {
      status: 'failed',
      error: error ?? new WorldPayError(WorldPayErrorType.API_CARD_DEPOSIT_ERROR),
    };
  }

  /** The issuer may have a question, also where the answer that said so was lost. */
  async function letCustomerAnswer({ request_id: id, payment_url: url }: FundingStatusEntry) {
    // Without an id the payment can't be looked up, and without a URL there is nothing to show the
    // customer.
    if (!id || !url) return;
    // Any status other than pending ends the check, whether the payment went through or failed.
    const isOver = async () => toDepositVerdict(await findDeposit(id)).status !== 'pending';
    // A recorded answer is reused, so a second call for the same payment doesn't put the question
    // to the customer again.
    const answer = answers.current.get(id) ?? (await askUntil(isOver, url));
    // Recorded before the cancellation, so that toVerdict can name the reason even if the cancel
    // request fails.
    answers.current.set(id, answer);
    // Refused where they had approved it before they left: then it is paid.
    if (answer === 'left') await cancel(id);
  }

  const { submit, createOrder, confirmation } = useSubmitBankDeposit<CardOrder>({
    // Passes on the transaction alone; a response without one gives undefined.
    send: async (order) => (await createDeposit(order))?.transaction,
    toVerdict,
    letCustomerAnswer,
  });
  // The issuer's page is handed over as the step. Confirming needs both a ready order and a
  // selected card, and handleConfirm tests the same two again before it sends.
  return {
    ...confirmation,
    step: page,
    canSubmit: Boolean(createOrder && card),
    handleConfirm() {
      if (!createOrder || !card) return;
      // The card's account id tells which card to charge. An empty return URL becomes undefined.
      const payload = { card_id: card.account_id, return_url: challengeReturnURL || undefined };
      // The method and payload come after the spread and replace any in the created order. The
      // promise is not awaited here; the outcome reaches the screen through confirmation.
      void submit({ ...createOrder(), method, payload });
    },
    extraContent: card && (
      <SelectedItemCard
        itemDescription={addressLabel}
        itemIcon={CARD_ICON}
        itemTitle={getCardName(card) || (texts?.displayName ?? '')}
      />
    ),
  };
}

export const useFiatDepositWorldPayConfirmationScreen =
  createConfirmationScreen(useCardConfirmation);
