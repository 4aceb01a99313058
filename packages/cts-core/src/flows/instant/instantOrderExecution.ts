/*
 * Joins the firm quote for an order to the hook that follows and executes it, giving both the same
 * options.
 */
import type { PtlQuoteRequest } from '@frontend/zweb-internal-handlers';
import { type OrderOptions, useQuotedOrder } from '../../execution/useQuotedOrder';
import { SINGLE } from '../../execution/useQuoteExecution';
import { useGetQuote } from '../getQuote';

export const useInstantOrderExecution = (order: PtlQuoteRequest, options: OrderOptions = {}) =>
  useQuotedOrder(SINGLE, useGetQuote(order, options), options);
