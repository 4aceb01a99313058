import { getBeforeSend } from './events/getBeforeSend';
import { getBeforeSendTransaction } from './transactions/getBeforeSendTransaction';
import { getTracesSampler } from './transactions/getTracesSampler';
import type { SentryOptions } from './types';

const getDenyUrls = () => [
  /^(chrome|moz|safari|safari-web|ms-browser)-extension:\/\//i,
  /^chrome:\/\//i,
];

/** Browsers raise these without any effect on the page. */
const getIgnoreErrors = () => [
  'ResizeObserver loop limit exceeded',
  'ResizeObserver loop completed with undelivered notifications',
];

const getMaxBreadcrumbs = () => 50;

export const getSentryInitOptions = (options: SentryOptions): SentryOptions => ({
  ...options,
  // The sampler and the transaction filter decide; a lower rate here would sample twice.
  tracesSampleRate: 1,
  denyUrls: [...getDenyUrls(), ...(options.denyUrls ?? [])],
  ignoreErrors: [...getIgnoreErrors(), ...(options.ignoreErrors ?? [])],
  tracesSampler: getTracesSampler(options),
  beforeSendTransaction: getBeforeSendTransaction(options),
  beforeSend: getBeforeSend(options),
  maxBreadcrumbs: options.maxBreadcrumbs ?? getMaxBreadcrumbs(),
});
