/*
 * Submits a deposit through the selected method's provider and guards against charging twice for
 * one intention. Before a request goes out, its id, terms and time are stored; a settled outcome
 * clears them, while an unknown one leaves them. A repeat of the same terms soon afterwards picks
 * up the stored id instead of a new one.
 */
import type { Verdict } from '@frontend/money-action';
import { defineStoredValue } from '@frontend/storage';
import {
  type DirectFundingDepositRequest,
  type FundingSecondFactor,
  type FundingStatusEntry,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { directFundingCreateDepositRequest } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKState, useFundingSelectedSDKMethod } from '../../data/context';
import { findDeposit, toDepositSuccess, toDepositVerdict } from './depositVerdict';
import { useFundingSubmit } from './useFundingSubmit';

/**
 * Fifteen minutes, as 900,000 ms. A repeat after 14 minutes reuses the id; at exactly 15 it gets a
 * new one.
 */
const REPEATS_WITHIN_MS = 15 * 60_000;

type Order = DirectFundingDepositRequest & { request_id: string };

const unsettledDeposit = defineStoredValue<{ id: string; terms: string; at: number } | null>(
  'unsettledDeposit',
  { default: null, owner: 'customer' },
);

/**
 * What makes two orders the same, for example "card EUR 50". Another amount or method counts as a
 * new deposit.
 */
const termsOf = ({ method, asset, amount }: DirectFundingDepositRequest) =>
  [method, asset, amount].join(' ');

/** Who repeats a deposit whose end they never saw sends its id again, and is charged once. */
function getRequestId(order: DirectFundingDepositRequest) {
  const earlier = unsettledDeposit.get();
  const isRepeat = earlier?.terms === termsOf(order) && Date.now() - earlier.at < REPEATS_WITHIN_MS;
  return isRepeat ? earlier.id : randomUUID();
}

export async function createDeposit(order: Order, secondFactor: FundingSecondFactor) {
  const payload = { ...order, ...secondFactor };
  return selectResult(
    await directFundingCreateDepositRequest({ payload, options: requestOptions }),
  );
}

interface SubmitDepositOptions {
  /** For a provider that needs more than the one request, `createDeposit`. */
  request?: (order: Order, factor: FundingSecondFactor) => Promise<Verdict<FundingStatusEntry>>;
  /**
   * Judges status lookups and the default request. A custom request returns its own verdict.
   */
  toVerdict?: typeof toDepositVerdict;
  staysOn?: (error: unknown) => boolean;
}

/** Has the selected method's provider collect the amount that was entered. */
export function useSubmitDeposit({
  request,
  toVerdict = toDepositVerdict,
  staysOn,
}: SubmitDepositOptions = {}) {
  const sdkMethod = useFundingSelectedSDKMethod();
  const [amount] = useFundingSDKState('inputAmount');
  const { submit, ...submission } = useFundingSubmit<Order, FundingStatusEntry>({
    referenceOf: (order) => order.request_id,
    readStatus: async (id) => toVerdict(await findDeposit(id)),
    request:
      request ??
      (async (order, factor) => toVerdict((await createDeposit(order, factor))?.transaction)),
    // Runs without an outcome just before sending, so the id is already stored if the app closes
    // or the answer gets lost.
    track(order, outcome) {
      if (!outcome)
        unsettledDeposit.set({ id: order.request_id, terms: termsOf(order), at: Date.now() });
      else if (outcome.status !== 'unknown') unsettledDeposit.reset();
    },
    // Success can also be learned by checking again, which does not pass through track, so the
    // stored deposit is cleared here too.
    toSuccess(transaction) {
      unsettledDeposit.reset();
      return toDepositSuccess(transaction);
    },
    staysOn,
  });

  function deposit(payload?: Order['payload']) {
    if (!sdkMethod || !amount) return;
    const order = { asset: sdkMethod.asset, method: sdkMethod.name, amount, payload };
    // The id is fixed before submitting, so asking again after a refused code sends the same one.
    void submit({ ...order, request_id: getRequestId(order) });
  }
  return { submission, deposit, canSubmit: Boolean(sdkMethod && amount) };
}
