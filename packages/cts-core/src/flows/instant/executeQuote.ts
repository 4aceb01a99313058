import {
  type ExecutionOptions,
  SINGLE,
  useQuoteExecution,
} from '../../execution/useQuoteExecution';

export const SUPPORTED_FUNDING_TYPES = [
  'balance',
  'creditCard',
  'apple',
  'google',
  'achPlaid',
  'fpsPlaid',
  'ivy',
] as const;

export type FundingType = (typeof SUPPORTED_FUNDING_TYPES)[number];

/** `submit({ quoteId, payment })` sends once; `resume()` finds out what a restart interrupted. */
export const useExecuteQuote = (options?: ExecutionOptions) => useQuoteExecution(SINGLE, options);
