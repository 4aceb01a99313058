/*
 * Turns a quote currency, an optional account and request options into complete query options for
 * the portfolio summary and detail. Both go through one request builder, so the two queries
 * describe currency, account and initiator in the same way. The hooks fill in the currency and the
 * default account before they call these creators.
 */
import { queryRequestParam } from '@frontend/app-core';
import type {
  PortfolioDetail,
  PortfolioSummary,
  ZwebOperationRequest,
} from '@frontend/zweb-internal-handlers';
import type { UseQueryOptions } from '@tanstack/react-query';
import { withInitiator } from '../initiator';
import {
  createGetPortfolioDetailQueryOptions,
  createGetPortfolioSummaryQueryOptions,
  type getPortfolioDetail,
  type getPortfolioSummary,
} from '../operations';

export type PortfolioSummaryAnswer = Awaited<ReturnType<typeof getPortfolioSummary>>;
export type PortfolioDetailAnswer = Awaited<ReturnType<typeof getPortfolioDetail>>;

export interface PortfolioQueryParams {
  accountId?: string;
  options?: ZwebOperationRequest['options'];
}

interface PortfolioRequestParams extends PortfolioQueryParams {
  /**
   * Required here although callers of the hooks cannot pass it: the hooks add it from the
   * settings.
   */
  quoteCurrency: string;
}

interface QueryArgs<Answer, Selected> {
  params: PortfolioRequestParams;
  options?: Omit<UseQueryOptions<Answer, Error, Selected>, 'queryKey' | 'queryFn'>;
}

/**
 * An undefined or empty account leaves account_id out altogether instead of sending an empty one;
 * 'main' gives account_id 'main'. The quote is spread after the common parameters and so wins over
 * one of theirs.
 */
const getRequestParams = ({ quoteCurrency, accountId, options }: PortfolioRequestParams) => ({
  query: {
    ...queryRequestParam,
    quote: { asset: quoteCurrency, class: 'currency' },
    ...(accountId && { account_id: accountId }),
  },
  options: withInitiator(options),
});

/**
 * One builder under two names, so a caller can name the query it prepares a request for.
 */
export {
  getRequestParams as getPortfolioDetailQueryRequestParams,
  getRequestParams as getPortfolioSummaryQueryRequestParams,
};

export const createPortfolioSummaryQueryOptions = <Selected = PortfolioSummary>({
  params,
  options,
}: QueryArgs<PortfolioSummaryAnswer, Selected>) =>
  createGetPortfolioSummaryQueryOptions({ params: getRequestParams(params), options });

export const createPortfolioDetailQueryOptions = <Selected = PortfolioDetail>({
  params,
  options,
}: QueryArgs<PortfolioDetailAnswer, Selected>) =>
  createGetPortfolioDetailQueryOptions({ params: getRequestParams(params), options });
