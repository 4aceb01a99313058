import { useAsyncMutex, useIsMounted } from '@frontend/hooks';
import { closePageWindow } from '@frontend/linking';
import {
  type MoneyActionOptions,
  type MoneyOutcome,
  useMoneyAction,
  type Verdict,
} from '@frontend/money-action';
import type { FundingSecondFactor } from '@frontend/zweb-internal-handlers';
import { useOneFundingDepHooks } from '../../context';
import type { OneFundingMachineEvent } from '../../context/events';
import {
  isUserPromptedTfaButDismissed,
  useTfaPromptHelper,
} from '../../data/account/useTfaPromptHelper';
import { FUNDING_QUERY_KEYS } from '../../data/fundingData/useInvalidateFundingSDK';
import { useOneFundingLogger, useOneFundingSend, useSubmitTelemetrics } from '../shared';
import { type CodeProblem, readCodeProblem } from '../shared/readCodeProblem';
import { useTranslation } from './texts';

const TONES = { succeeded: 'neutral', failed: 'negative', unknown: 'warning' } as const;

export interface FundingSubmitOptions<Input, Result>
  extends Pick<MoneyActionOptions<Input, Result>, 'referenceOf' | 'readStatus' | 'unsettled'> {
  request: (input: Input, secondFactor: FundingSecondFactor) => Promise<Verdict<Result>>;
  /** Asked at each tap that counts, before anything else. */
  mayBegin?: () => boolean;
  /** Hears of each request that is sent, and of how it ended, also once the screen has closed. */
  track?: (input: Input, outcome?: MoneyOutcome<Result>) => void;
  /** What SUCCESS carries. */
  toSuccess?: (result: Result) => Pick<OneFundingMachineEvent, 'data' | 'routeParams'>;
  /** True where the screen tells of this refusal itself. Any other is an ERROR. */
  staysOn?: (error: unknown) => boolean;
  /** True where the request leads the customer to a page outside the app. */
  leadsOutside?: boolean;
}

/**
 * The one way in which a flow moves money: second factor, one request, then SUCCESS or ERROR. A
 * refused code is asked for again; taps meanwhile, and after a success, do nothing.
 */
export function useFundingSubmit<Input, Result>({
  request,
  referenceOf,
  mayBegin = () => true,
  track,
  toSuccess,
  staysOn,
  leadsOutside,
  ...options
}: FundingSubmitOptions<Input, Result>) {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const { logErrorWithExtras } = useOneFundingLogger();
  const submitTelemetrics = useSubmitTelemetrics();
  const { TfaPrompt, waitForTfaPrompt } = useTfaPromptHelper(undefined, leadsOutside);
  const { withMutex, isExecuting } = useAsyncMutex();
  const isMounted = useIsMounted();
  const action = useMoneyAction<{ input: Input; secondFactor: FundingSecondFactor }, Result>({
    ...options,
    submit: ({ input, secondFactor }) => request(input, secondFactor),
    referenceOf: referenceOf && (({ input }) => referenceOf(input)),
    refreshes: FUNDING_QUERY_KEYS.MOVEMENTS,
  });

  function conclude(outcome: MoneyOutcome<Result> | undefined) {
    if (!outcome) return;
    const { status } = outcome;
    if (!isMounted())
      notify({ tone: TONES[status], text: t(`OneFunding.Confirmation.Ended.${status}`) });
    else if (outcome.status === 'succeeded')
      send({ type: 'SUCCESS', ...toSuccess?.(outcome.result) });
    else if (outcome.status === 'failed' && !staysOn?.(outcome.error))
      send({ type: 'ERROR', routeParams: { error: outcome.error } });
  }

  async function attempt(input: Input, problem?: CodeProblem): Promise<void> {
    const answer = await waitForTfaPrompt(problem).catch((error: unknown) => {
      logErrorWithExtras(error, 'The second factor could not be asked for');
      notify({ tone: 'negative', text: t('OneFunding.Confirmation.NotAsked') });
      return undefined;
    });
    if (!answer || isUserPromptedTfaButDismissed(answer) || !isMounted()) return;
    const { status: _, ...secondFactor } = answer;
    track?.(input);
    submitTelemetrics('transaction');
    const outcome = await action.submit({ input, secondFactor });
    if (outcome) track?.(input, outcome);
    const refused =
      isMounted() && answer.otp && outcome?.status === 'failed' && readCodeProblem(outcome.error);
    return refused ? attempt(input, refused) : conclude(outcome);
  }

  const isOpen = () => ['idle', 'failed'].includes(action.getState().status) && mayBegin();
  return {
    TfaPrompt,
    state: action.state,
    isSubmitting: isExecuting || action.state.status === 'succeeded',
    submit: (input: Input) =>
      withMutex(async () => (isOpen() ? attempt(input).finally(closePageWindow) : undefined)),
    checkAgain: () => withMutex(async () => conclude(await action.resume())),
  };
}

export type FundingSubmit = Omit<ReturnType<typeof useFundingSubmit<never, unknown>>, 'submit'>;
