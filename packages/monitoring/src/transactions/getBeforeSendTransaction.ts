import type { BeforeSendTransaction } from '../types';
import {
  maskPiiTransactions,
  processIgnoreHealthCheckTransactions,
  processIgnoreTransactions,
  processIsBrowserTracingAllowed,
  processTraceSampleRate,
} from './transactionSteps';

const STEPS = [
  processTraceSampleRate,
  processIsBrowserTracingAllowed,
  processIgnoreTransactions,
  processIgnoreHealthCheckTransactions,
  maskPiiTransactions,
];

export const getBeforeSendTransaction =
  ({
    beforeSendTransaction,
  }: {
    beforeSendTransaction?: BeforeSendTransaction;
  }): BeforeSendTransaction =>
  (transaction, hint) => {
    const kept = STEPS.reduce<typeof transaction | null>((rest, run) => run(rest), transaction);
    return kept && beforeSendTransaction ? beforeSendTransaction(kept, hint) : kept;
  };
