/*
 * Reads one scheduled action by id and, unless the caller selects otherwise, reduces it to a
 * sanitized scheduled trade.
 */
import {
  type SanitizedScheduledAction,
  sanitizeScheduledAction,
  useGetScheduledAction,
} from '@frontend/cts-core';
import { isScheduledTrade, type ScheduledAction } from '@frontend/zweb-internal-handlers';
import type { LegacyBody, ZwebResponse } from '@frontend/zweb-request';
import type { UseQueryOptions } from '@tanstack/react-query';

type Answer = ZwebResponse<LegacyBody<ScheduledAction>>;

/**
 * Any other kind of action gives undefined, which looks the same as an answer that has not come
 * yet; `isFetching` and `isError` tell them apart.
 */
const selectKnownAction = ({ data: { result } }: Answer) =>
  isScheduledTrade(result) ? sanitizeScheduledAction(result) : undefined;

export function useScheduledAction<Selected = SanitizedScheduledAction | undefined>(
  id: string,
  {
    enabled = true,
    select = selectKnownAction as (answer: Answer) => Selected,
    ...options
  }: Omit<UseQueryOptions<Answer, Error, Selected>, 'queryKey' | 'queryFn'> = {},
) {
  // An empty id never asks, even if the caller enables the query.
  const { data, isFetching, isError } = useGetScheduledAction({
    params: { path: { id }, query: { preferred_asset_name: 'new' } },
    options: { ...options, select, enabled: id !== '' && enabled },
  });
  return { data, isFetching, isError };
}
