/*
 * Serves the reference bundles as an `AssetMap`, with the caller's `select` run on that map. The
 * keys have the class "bundle", as the bundle balances of the portfolio do, so one reference finds
 * both.
 */
import { AssetMap } from '@frontend/trading-utils';
import { type ReferenceBundle, selectResult } from '@frontend/zweb-internal-handlers';
import { type getReferenceBundles, useGetReferenceBundles } from '../operations';
import { asTradeRequest } from '../request';
import { type AnswerOf, type DataArgs, useDataOptions } from './dataQuery';

type Answer = AnswerOf<typeof getReferenceBundles>;

export type PtlBundles = AssetMap<ReferenceBundle>;

/**
 * Kept outside the hook so that its identity is stable: a new function at each render would make
 * the query select again.
 */
const byReference = (answer: Answer): PtlBundles =>
  new AssetMap(
    selectResult(answer).map((bundle) => [{ asset: bundle.asset, asset_class: 'bundle' }, bundle]),
  );

export const useGetPtlBundles = <Selected = PtlBundles>({
  params,
  options,
}: DataArgs<Answer, PtlBundles, Selected> = {}) =>
  useGetReferenceBundles({
    params: asTradeRequest(params),
    options: useDataOptions(byReference, options),
  });
