import { getLogger } from '@frontend/logger';
import { watchCustomer } from '@frontend/storage';
import {
  getBorvikV1TermsCacheKeys,
  getCardForUserCacheKeys,
  getPortfolioDetailCacheKeys,
  getPortfolioSummaryCacheKeys,
  getPortfolioTransactionsV2CacheKeys,
  getWithdrawalsLimitsCacheKeys,
  instantMethodsCacheKeys,
  invalidateOperations,
} from '@frontend/zweb-internal-handlers';
import { isRefusal, mayBeRepeat } from '@frontend/zweb-request';
import { hashKey, type QueryClient } from '@tanstack/react-query';
import { isNextDecisive, judgeReadings } from './judgeReadings';
import { whileMoneyMoves } from './moneyInMotion';
import { isSentByOtherTab, showToOtherTabs } from './otherTabs';
import {
  isMoneyActionBusy,
  type MoneyAction,
  type MoneyActionOptions,
  type MoneyOutcome,
  type MoneyState,
  type Reading,
  type StatusReading,
} from './types';

const POLL_INTERVAL_MS = 2000;
const PATIENCE_MS = 30_000;

const logger = getLogger('money-action');

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * What every movement of money changes, or was refused for: another device may have removed what was to
 * pay. The cards for the customer speak of what they hold, and it decides what may leave and be lent.
 */
export const portfolioKeys = () => [
  getBorvikV1TermsCacheKeys(),
  getCardForUserCacheKeys(),
  getPortfolioDetailCacheKeys(),
  getPortfolioSummaryCacheKeys(),
  getPortfolioTransactionsV2CacheKeys(),
  getWithdrawalsLimitsCacheKeys(),
  instantMethodsCacheKeys(),
];

/** The options are read anew at each use. In a component, take `useMoneyAction`. */
export function createMoneyAction<Input, Result, Reference = string>(
  queryClient: Pick<QueryClient, 'invalidateQueries'>,
  getOptions: () => MoneyActionOptions<Input, Result, Reference>,
): MoneyAction<Input, Result, Reference> {
  type Outcome = MoneyOutcome<Result>;
  const listeners = new Set<() => void>();
  let state: MoneyState<Result> = { status: 'idle' };
  let reference: Reference | undefined;
  let hasCustomerLeft = () => false;

  const isStored = () =>
    reference !== undefined && hashKey([getOptions().unsettled?.get()]) === hashKey([reference]);

  function setState(next: MoneyState<Result>) {
    state = next;
    for (const listener of listeners) listener();
  }

  function remember() {
    if (reference !== undefined && !hasCustomerLeft()) getOptions().unsettled?.set(reference);
  }

  function forget() {
    if (isStored()) getOptions().unsettled?.reset();
    reference = undefined;
  }

  async function read(reading: StatusReading): Promise<Reading<Result, Reference>> {
    const open = { status: 'pending' } as const;
    // A reading may withdraw what seems lost, though the customer is just approving it there.
    const isSentElsewhere = await isSentByOtherTab(hashKey([reference]));
    const { readStatus } = getOptions();
    if (isSentElsewhere || hasCustomerLeft() || !readStatus || reference === undefined) return open;
    try {
      return await readStatus(reference, reading);
    } catch (error) {
      // Even a refusal says nothing of the action: only of this reading.
      logger.warn('The status could not be read', { error });
      return open;
    }
  }

  /** A `refusal` may be one of a mere copy. */
  async function confirm(wasAccepted: boolean, refusal?: unknown): Promise<Outcome> {
    const {
      pollIntervalMs = POLL_INTERVAL_MS,
      patienceMs = PATIENCE_MS,
      ...options
    } = getOptions();
    const sent = { wasAccepted, refusal, pollIntervalMs, isHalfway: options.isHalfway };
    const deadline = Date.now() + patienceMs;
    const readings: Reading<Result, Reference>[] = [];
    setState({ status: 'confirming' });
    while (options.readStatus && reference !== undefined && !hasCustomerLeft()) {
      const isDecisive = isNextDecisive(readings, sent);
      readings.push(await read({ attempt: readings.length + 1, wasAccepted, isDecisive }));
      const outcome = judgeReadings(readings, sent);
      if (outcome) return outcome;
      if (Date.now() + pollIntervalMs > deadline) break;
      await wait(pollIntervalMs);
    }
    return { status: 'unknown', wasAccepted };
  }

  async function send(input: Input): Promise<Outcome> {
    const options = getOptions();
    setState({ status: 'submitting' });
    if (options.prepare) {
      try {
        reference = await options.prepare(input);
      } catch (error) {
        return { status: 'failed', error };
      }
      // The next customer would send it as their own.
      if (hasCustomerLeft()) return { status: 'unknown', wasAccepted: false };
    }
    remember();
    try {
      const verdict = await showToOtherTabs(hashKey([reference]), options.submit(input));
      if (verdict.status !== 'pending') return verdict;
      reference = verdict.reference ?? reference;
      remember();
    } catch (error) {
      if ((options.isRefusal ?? isRefusal)(error)) {
        if (options.readStatus && mayBeRepeat(error)) return confirm(false, error);
        return { status: 'failed', error };
      }
      logger.warn('The answer to a submit was lost', { error });
      return confirm(false);
    }
    return confirm(true);
  }

  async function run(work: () => Promise<Outcome>): Promise<Outcome | undefined> {
    hasCustomerLeft = watchCustomer();
    const outcome = await whileMoneyMoves(work);
    if (hasCustomerLeft()) {
      reference = undefined;
      setState({ status: 'idle' });
      return undefined;
    }
    const { refreshes = [], onOutcome } = getOptions();
    // A failure is in the history too, or shows that a balance or a limit was out of date.
    void invalidateOperations(queryClient, [...portfolioKeys(), ...refreshes]);
    if (outcome.status !== 'unknown') forget();
    setState(outcome);
    onOutcome?.(outcome);
    return outcome;
  }

  return {
    getState: () => state,
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    async submit(input) {
      if (state.status !== 'idle' && state.status !== 'failed') return undefined;
      reference = getOptions().referenceOf?.(input);
      // Sent before a restart, or from a screen that has been closed since.
      return run(() => (isStored() ? confirm(false) : send(input)));
    },
    async resume(given) {
      if (isMoneyActionBusy(state) || state.status === 'succeeded') return undefined;
      const wasAccepted = state.status === 'unknown' && state.wasAccepted;
      reference = given ?? reference ?? getOptions().unsettled?.get() ?? undefined;
      return reference === undefined ? undefined : run(() => confirm(wasAccepted));
    },
    reset() {
      if (isMoneyActionBusy(state)) return;
      forget();
      setState({ status: 'idle' });
    },
  };
}
