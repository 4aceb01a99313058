/*
 * Sends a withdrawal and sorts out what comes back. withdraw asks the guard, gives the order an id
 * and hands it to useFundingSubmit, which is set up here with the request, the tracking and the
 * handling of success and refusal. A refusal that the confirmation can explain keeps the customer
 * there and has the stale data behind it read again. The last fee token sent is kept outside the
 * hook, so it is still known after the screen has been closed and opened again.
 */
import {
  type FundingStatusEntry,
  selectResult,
  type WithdrawalRequest,
} from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { FundingMode } from '../../../core/constants';
import { getBig, getFirstZwebError } from '../../../core/utils';
import { createWithdrawal, getWithdrawalFee } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKPrivateStore, useOneFundingDepHooks } from '../../context';
import {
  readWithdrawalVerdict,
  toTransferVerdict,
  useInvalidateFundingSDK,
  useLastUsedAddressUID,
} from '../../data';
import { useAccountId, withAccountId } from '../../data/account/useAccountId';
import { useFundingSubmit, useUnsettledTransfer } from '../Confirmation';
import { useFundingTrackingWithDefaultProps } from '../shared';
import { readWithdrawalProblem, type WithdrawalProblem } from './withdrawalOrder';

/**
 * The id is made in withdraw, and is the reference by which useFundingSubmit knows the order.
 */
type Order = WithdrawalRequest & { request_id: string };

interface WithdrawalSettings {
  /** All that leaves the balance. */
  total: string | undefined;
  /** What is left of it at the other end, for the screen that tells of the success. */
  arriving?: string;
  /**
   * Called only for a refusal that readWithdrawalProblem recognizes.
   */
  onProblem?: (problem: WithdrawalProblem) => void;
}

/** A fee's token is good for one request, even if that is refused. */
let spentToken: string | undefined;

export function useSubmitWithdrawal({ total, arriving, onProblem }: WithdrawalSettings) {
  const tracking = useFundingTrackingWithDefaultProps();
  const { unsettled, mayBegin } = useUnsettledTransfer('unsettledWithdrawal');
  const renewFees = useFundingSDKPrivateStore((store) => store.sdkQueries.refetch.calculatedFees);
  const { asset, method, address } = useFundingSDKPrivateStore((store) => store.basePublicStore);
  const invalidate = useInvalidateFundingSDK();
  const [, setLastUsed] = useLastUsedAddressUID();
  const { ask, isChecking, notice } = useOneFundingDepHooks().useWithdrawalGuard({
    asset,
    amount: total,
  });

  const accountId = useAccountId();
  // The total stays fixed here, so a higher fee shows as a lower net: of 100, a fee of 1 leaves 99
  // and a fee of 1.5 leaves 98.5.
  const quoteAgain = async ({ asset, asset_class, method, amount }: Order) =>
    selectResult(
      await getWithdrawalFee({
        query: {
          ...{ asset, asset_class, method, amount, amount_type: 'total', fee_token: true },
          ...withAccountId(accountId),
        },
        options: requestOptions,
      }),
    );

  const { submit, ...submission } = useFundingSubmit<Order, FundingStatusEntry>({
    unsettled,
    referenceOf: (order) => order.request_id,
    readStatus: readWithdrawalVerdict,
    mayBegin() {
      tracking.withdrawalConfirmationConfirmCtaSelected();
      if (!mayBegin()) return false;
      tracking.withdrawalApiRequestAttempted();
      return true;
    },
    async request(order, secondFactor) {
      const payload = { ...order, ...secondFactor };
      // The order still carries the token it was built with, so a second try with unchanged
      // figures needs a fresh one. An order without a token goes straight on.
      if (order.fee_token && order.fee_token === spentToken) {
        const quote = await quoteAgain(order).catch((error: unknown) => ({ error }));
        if ('error' in quote) return { status: 'failed', error: quote.error };
        // Compared as numbers, so 99.0 equals 99. A different net must not be sent unseen: this
        // string is a type that readWithdrawalProblem knows as feeChanged, which makes staysOn
        // renew the fees.
        if (!getBig(quote.net)?.eq(arriving ?? 0))
          return { status: 'failed', error: 'Fee changed' };
        payload.fee_token = quote.fee_token;
      }
      // Set before the request, so that a refused or broken one counts too. It is the order's
      // token and not the fresh one, since the next try brings the order's token again and has to
      // be quoted again.
      spentToken = order.fee_token;
      return toTransferVerdict(
        selectResult(await createWithdrawal({ payload, options: requestOptions })),
      );
    },
    // An outcome that is neither a success nor a failure is tracked as neither.
    track(_order, outcome) {
      if (outcome?.status === 'succeeded') tracking.withdrawalApiRequestSucceeded();
      if (outcome?.status !== 'failed') return;
      const { error } = outcome;
      const message = typeof error === 'string' ? error : getFirstZwebError(error)?.msg;
      tracking.withdrawalApiRequestFailed({ message: message || 'Unknown error' });
    },
    toSuccess(transaction) {
      setLastUsed({ mode: FundingMode.Withdraw, asset, method }, address);
      return { routeParams: { transaction, amount: arriving } };
    },
    // Each refresh matches its cause; the other problems have nothing to read again here. An
    // unknown error gives false and refreshes nothing.
    staysOn(error) {
      const problem = readWithdrawalProblem(error);
      if (problem === 'feeChanged') renewFees?.();
      if (problem === 'rateExpired') void invalidate('FX_RATES');
      if (problem === 'outOfBounds') void invalidate('MOVEMENTS');
      if (problem === 'addressNotVerified') void invalidate('TRAVEL_RULE');
      if (problem) onProblem?.(problem);
      return problem !== undefined;
    },
  });

  // Each confirm that the guard lets through gets an id of its own.
  async function withdraw(order: WithdrawalRequest) {
    if (await ask()) await submit({ ...order, request_id: randomUUID() });
  }
  const { state } = submission;
  const problem = state.status === 'failed' ? readWithdrawalProblem(state.error) : undefined;
  return { submission, withdraw, problem, isChecking, warning: notice };
}
