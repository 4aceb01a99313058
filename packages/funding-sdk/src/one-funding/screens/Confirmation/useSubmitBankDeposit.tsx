/*
 * Prepares and submits a bank deposit, and turns the refusals it knows into notices on the
 * confirmation. The caller gets a factory for the order, fills in what its route needs and passes
 * the order to submit, which runs through the shared money flow: second factor, request, verdict.
 * If the deposit is still pending, the customer may be led through a further step before its
 * status is judged. The order's id ties the request to later status lookups.
 */
import type { Verdict } from '@frontend/money-action';
import type {
  DepositOrder,
  FundingSecondFactor,
  FundingStatusEntry,
} from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { getBig, getFirstZwebError } from '../../../core/utils';
import {
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import { useInvalidateFundingSDK } from '../../data/fundingData/useInvalidateFundingSDK';
import { useIsRateRenewing } from '../../data/fxRate/useFxRate';
import { findDeposit, toReading, toTransferVerdict } from '../../data/transferVerdict';
import { OtherMethodNotice, useOneFundingLogger } from '../shared';
import { toDepositSuccess } from './depositVerdict';
import { useTranslation } from './texts';
import { type FundingSubmitOptions, useFundingSubmit } from './useFundingSubmit';
import { useUnsettledTransfer } from './useUnsettledTransfer';

/**
 * Each name is also the last part of a text key under OneFunding.Confirmation.Problem, so a new
 * one needs its text.
 */
type Problem =
  | 'bankBalance'
  | 'cardCheckLeft'
  | 'cardRefused'
  | 'codeRefused'
  | 'declinesExceeded'
  | 'linkLapsed'
  | 'nameMismatch'
  | 'outOfBounds'
  | 'rateExpired'
  | 'walletRefused';

/** The refusals that the confirmation explains itself. */
const PROBLEMS = new Map<unknown, Problem>([
  ['Card check left', 'cardCheckLeft'],
  ['Card check refused', 'cardRefused'],
  ['Card payment failed', 'cardRefused'],
  ['Declines exceeded', 'declinesExceeded'],
  ['Invalid funding method', 'walletRefused'],
  ['Insufficient bank funds', 'bankBalance'],
  ['Bank login required', 'linkLapsed'],
  ['Invalid BLIK code', 'codeRefused'],
  ['Name mismatch', 'nameMismatch'],
  ['Deposit limit exceeded', 'outOfBounds'],
  ['Amount too small', 'outOfBounds'],
  ['Rate expired', 'rateExpired'],
]);

/**
 * An error may be a plain string or a response whose first error has a type. For example, 'Amount
 * too small' gives 'outOfBounds'; an error not in the map gives undefined and leads to the ERROR
 * event.
 */
const readProblem = (error: unknown) =>
  PROBLEMS.get(typeof error === 'string' ? error : getFirstZwebError(error)?.type);

interface DepositSettings<Order>
  extends Pick<FundingSubmitOptions<Order, FundingStatusEntry>, 'track'> {
  /**
   * Gets the order and the second factor merged into one payload; on a shared key the second
   * factor wins.
   */
  send: (payload: Order & FundingSecondFactor) => Promise<FundingStatusEntry | undefined>;
  toVerdict?: (entry: FundingStatusEntry | undefined) => Verdict<FundingStatusEntry>;
  /** Lets the customer do what a pending deposit still needs of them. Its status tells what came of it. */
  letCustomerAnswer?: (entry: FundingStatusEntry) => Promise<unknown>;
  /** The request moves no money by itself, so a lost one need not be asked after. */
  isOnlyRequest?: boolean;
}

/** A deposit from a bank, by a route of its own, of exactly the amount that the overview shows. */
export function useSubmitBankDeposit<Order extends DepositOrder>({
  send,
  toVerdict = toTransferVerdict,
  letCustomerAnswer,
  track,
  isOnlyRequest,
}: DepositSettings<Order>) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  // Holds a deposit whose end is not known yet, kept apart from withdrawals.
  const earlier = useUnsettledTransfer('unsettledDeposit');
  const sdkMethod = useFundingSelectedSDKMethod();
  const { asset, calculatedFees } = sdkMethod ?? {};
  const [inputAmount] = useFundingSDKState('inputAmount');
  const invalidate = useInvalidateFundingSDK();
  const { logErrorWithExtras } = useOneFundingLogger();

  // Asking has a side effect: with an unsettled deposit stored, it navigates to the exit point and
  // gives false. A request that moves no money skips that check.
  const mayBegin = () => isOnlyRequest || earlier.mayBegin();

  /** Gives whether there was something to answer. No failure of it is one of the deposit. */
  async function follow(entry: FundingStatusEntry | undefined): Promise<boolean> {
    if (!letCustomerAnswer || !entry || toVerdict(entry).status !== 'pending') return false;
    // A failure is logged and swallowed, because the deposit already exists and its own status
    // must decide the outcome.
    await letCustomerAnswer(entry).catch((error: unknown) =>
      logErrorWithExtras(error, 'A deposit could not be followed'),
    );
    return true;
  }

  // Submit is handed out separately; the rest, such as the state and the prompt, travels on inside
  // the confirmation.
  const { submit, ...submission } = useFundingSubmit<Order, FundingStatusEntry>({
    unsettled: isOnlyRequest ? undefined : earlier.unsettled,
    referenceOf: (order) => order.request_id,
    async readStatus(id) {
      const entry = await findDeposit(id);
      // After an answer the first reading is out of date, so the deposit is looked up again.
      // Without one, the first reading is used and a second lookup is saved.
      return toReading((await follow(entry)) ? await findDeposit(id) : entry, toVerdict);
    },
    async request(order, secondFactor) {
      const entry = await send({ ...order, ...secondFactor });
      await follow(entry);
      // Judges the entry that the request returned, not what came of the customer's answer; a
      // fresh lookup happens in readStatus.
      return toVerdict(entry);
    },
    mayBegin,
    track,
    toSuccess: (transaction) => ({
      routeParams: { ...toDepositSuccess(transaction).routeParams, transaction },
    }),
    staysOn(error) {
      const refusal = readProblem(error);
      // The refused quote is of no more use, so new rates are fetched while the customer stays on
      // the screen.
      if (refusal === 'rateExpired') void invalidate('FX_RATES');
      return refusal !== undefined;
    },
  });

  const amount = calculatedFees?.isLoading ? undefined : calculatedFees?.data?.inputAmount;
  // Compared as numbers, so a different spelling of the same amount still matches. While the fees
  // load, or belong to another amount than the one entered, no order can be created.
  const isShown = asset && amount && getBig(inputAmount)?.eq(amount);
  const { state } = submission;
  // Read from the failed state alone, so the notice goes away as soon as a new attempt changes the
  // state.
  const problem = state.status === 'failed' && readProblem(state.error);
  const isRateRenewing = useIsRateRenewing(sdkMethod, problem === 'rateExpired');
  return {
    submit,
    mayBegin,
    /** Missing while the overview is loading. */
    createOrder: isShown
      ? (): DepositOrder => ({ asset, amount, request_id: randomUUID() })
      : undefined,
    problem: problem || undefined,
    confirmation: {
      groupingMode: 'DepositConfirmationOverviewOneFunding' as const,
      submission,
      isChecking: isRateRenewing,
      notice:
        problem === 'declinesExceeded' ? (
          <OtherMethodNotice text={t('OneFunding.Confirmation.Problem.declinesExceeded')} />
        ) : (
          problem && (
            <Notification text={t(`OneFunding.Confirmation.Problem.${problem}`)} tone="warning" />
          )
        ),
    },
  };
}
