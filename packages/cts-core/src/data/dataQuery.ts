import type { ZwebOperationRequest } from '@frontend/zweb-internal-handlers';
import type { UseQueryOptions } from '@tanstack/react-query';
import { useCallback } from 'react';
import { makeRetry } from '../makeRetry';

export type AnswerOf<Operation extends (...request: never[]) => unknown> = Awaited<
  ReturnType<Operation>
>;

/** The caller's `select` gets the data as the hook has shaped it, not the backend's answer. */
export type DataOptions<Answer, Data, Selected> = Omit<
  UseQueryOptions<Answer, Error, Selected>,
  'queryKey' | 'queryFn' | 'select'
> & { select?: (data: Data) => Selected };

export interface DataArgs<Answer, Data, Selected> {
  params?: Omit<ZwebOperationRequest, 'path'>;
  options?: DataOptions<Answer, Data, Selected>;
}

/** The caller's options with the package's retry rule, selecting from the shaped answer. */
export function useDataOptions<Answer, Data, Selected = Data>(
  shape: (answer: Answer) => Data,
  { select, retry, ...options }: DataOptions<Answer, Data, Selected> = {},
) {
  // The query cache selects anew whenever this is another function.
  const selectShaped = useCallback(
    // Without a `select`, `Selected` is `Data`.
    (answer: Answer) => (select ? select(shape(answer)) : (shape(answer) as Data & Selected)),
    [shape, select],
  );
  return { ...options, retry: makeRetry(retry), select: selectShaped };
}
