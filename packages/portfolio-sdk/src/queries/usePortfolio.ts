import type { PortfolioDetail, PortfolioSummary } from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { usePortfolioSdkSettings } from '../settings/PortfolioSdkSettingsProvider';
import {
  createPortfolioDetailQueryOptions,
  createPortfolioSummaryQueryOptions,
  type PortfolioDetailAnswer,
  type PortfolioQueryParams,
  type PortfolioSummaryAnswer,
} from './portfolioQueryOptions';

export interface PortfolioQueryOptions<Answer, Selected> {
  enabled?: boolean;
  select?: (answer: Answer) => Selected;
  /** In milliseconds. */
  refetchInterval?: number | false;
  /** False keeps later changes of the answer from rendering the caller again. */
  subscribed?: boolean;
}

export interface PortfolioQueryArgs<Answer, Selected> {
  params?: PortfolioQueryParams;
  options?: PortfolioQueryOptions<Answer, Selected>;
}

/** Signed out there is no portfolio to ask for, whatever the caller says. */
function useCompletedArgs<Answer, Selected>({
  params,
  options,
}: PortfolioQueryArgs<Answer, Selected>) {
  const { isAuthenticated, quoteCurrency, defaultAccountId } = usePortfolioSdkSettings();
  return {
    params: { ...params, quoteCurrency, accountId: params?.accountId ?? defaultAccountId },
    options: { ...options, enabled: isAuthenticated && (options?.enabled ?? true) },
  };
}

export const usePortfolioSummary = <Selected = PortfolioSummary>(
  args: PortfolioQueryArgs<PortfolioSummaryAnswer, Selected> = {},
) => useQuery(createPortfolioSummaryQueryOptions(useCompletedArgs(args)));

export const usePortfolioDetail = <Selected = PortfolioDetail>(
  args: PortfolioQueryArgs<PortfolioDetailAnswer, Selected> = {},
) => useQuery(createPortfolioDetailQueryOptions(useCompletedArgs(args)));

/**
 * The answer as the cache holds it, one object for all who read it: what is worked out from it can be
 * shared. Whoever selects gets a copy of their own.
 */
export const usePortfolioDetailAnswer = (
  args: PortfolioQueryArgs<PortfolioDetailAnswer, PortfolioDetailAnswer>,
) => useQuery({ ...createPortfolioDetailQueryOptions(useCompletedArgs(args)), select: undefined });
