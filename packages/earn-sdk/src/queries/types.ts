import type { UseQueryOptions } from '@tanstack/react-query';

export type AnswerOf<Call extends (...args: never[]) => Promise<unknown>> = Awaited<
  ReturnType<Call>
>;

/** What a caller may set on one of this package's queries. */
export type CallerOptions<Answer, Selected> = Omit<
  UseQueryOptions<Answer, Error, Selected>,
  'queryKey' | 'queryFn' | 'enabled'
> & { enabled?: boolean };

/** The record as the backend answers it, or what a caller's `select` makes of it. */
export type SelectFrom<Value, Selected> = (value: Value) => Selected;
