import { isEventAllowed } from '../events/isEventAllowed';
import { redactSecrets } from '../redactSecrets';
import { getConfig } from '../settings/monitoringConfig';
import { getState } from '../settings/processingState';
import { step, type TransactionEvent } from '../types';

export const processTraceSampleRate = step<TransactionEvent>((transaction) => {
  const state = getState();
  const { tracesSampleRate, enableSessionTracesSampleRate } = getConfig();
  if (enableSessionTracesSampleRate && state.isTransactionProcessingAllowed !== undefined) {
    return state.isTransactionProcessingAllowed ? transaction : null;
  }
  const isAllowed = isEventAllowed(tracesSampleRate);
  if (enableSessionTracesSampleRate) state.isTransactionProcessingAllowed = isAllowed;
  return isAllowed ? transaction : null;
});

const BROWSER_OPERATIONS = ['pageload', 'navigation'];

export const processIsBrowserTracingAllowed = step<TransactionEvent>((transaction) => {
  const operation = transaction.contexts?.trace?.op ?? '';
  const isDropped = !getConfig().isBrowserTracingAllowed && BROWSER_OPERATIONS.includes(operation);
  return isDropped ? null : transaction;
});

export const processIgnoreTransactions = step<TransactionEvent>((transaction) =>
  getConfig().ignoredTransactions.includes(transaction.transaction ?? '') ? null : transaction,
);

export const processIgnoreHealthCheckTransactions = step<TransactionEvent>((transaction) =>
  /\/(health|healthz|ping)\b/.test(transaction.transaction ?? '') ? null : transaction,
);

const EMAIL = /[\w.+-]+(@|%40)[\w-]+\.[\w.-]+/g;
const ID = /\b[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}\b/gi;

const maskText = (text: string) =>
  redactSecrets(text).replace(EMAIL, '<email>').replace(ID, '<id>');

/** Names and spans hold addresses, and those can name a person. */
export const maskPiiTransactions = step<TransactionEvent>((transaction) => {
  if (transaction.transaction) transaction.transaction = maskText(transaction.transaction);
  if (transaction.request?.url) transaction.request.url = maskText(transaction.request.url);
  for (const span of transaction.spans ?? []) {
    if (span.description) span.description = maskText(span.description);
    span.data = redactSecrets(span.data);
  }
  return transaction;
});
