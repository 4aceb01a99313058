/*
 * Serves the instant payment methods as a record keyed by each entry's `method` string. `byKind`
 * reshapes the backend's answer, and `useDataOptions` runs the caller's `select` on that record.
 */
import { type InstantPayMethod, selectResult } from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';
import { type instantMethods, useInstantMethods } from '../operations';
import { asTradeRequest } from '../request';
import { type AnswerOf, type DataArgs, useDataOptions } from './dataQuery';

type Answer = AnswerOf<typeof instantMethods>;

/** By kind, such as "achPlaid" or "google". */
export type InstantMethods = Readonly<Record<string, InstantPayMethod>>;

/**
 * Memoized by answer, so readers of one cached answer share one record. If two entries have the
 * same `method`, the later one stays.
 */
const byKind = weakMapMemoize(
  (answer: Answer): InstantMethods =>
    Object.fromEntries(selectResult(answer).map((method) => [method.method, method])),
);

export const useGetInstantMethods = <Selected = InstantMethods>({
  params,
  options,
}: DataArgs<Answer, InstantMethods, Selected> = {}) =>
  useInstantMethods({ params: asTradeRequest(params), options: useDataOptions(byKind, options) });
