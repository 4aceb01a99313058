/*
 * Derives what the earn badges show from two shared queries: the strategies, and the status of
 * auto-allocation. Until a query has answered, its values come out as nothing, zero or false.
 */
import { flow$ } from '@frontend/app-core';
import { createAuthenticatedZwebQueryObservable } from '@frontend/trade-foundation';
import {
  createGetAutoAllocateStatusQueryOptions,
  createListStrategiesQueryOptions,
} from '@frontend/zweb-internal-handlers';
import { weakMapMemoize } from '@reduxjs/toolkit';

// The badges of a long list share these two queries.
const strategies$ = createAuthenticatedZwebQueryObservable(() =>
  createListStrategiesQueryOptions(),
);
const sources$ = createAuthenticatedZwebQueryObservable(() =>
  createGetAutoAllocateStatusQueryOptions(),
);

const strategiesOf = (lockType: string) =>
  strategies$.get()?.items.filter(({ lock_type }) => lock_type.type === lockType) ?? [];

/**
 * Memoized by key, so that badges for the same asset share one observable rather than building
 * their own.
 */
const rangesOf = (lockType: string) =>
  weakMapMemoize((key: string) =>
    flow$(() => {
      // The first strategy that matches wins: "USDG_currency" finds the one whose asset is "USDG".
      const strategy = strategiesOf(lockType).find(({ asset }) => `${asset}_currency` === key);
      const estimate = strategy?.apr_estimate;
      // The bounds are turned into numbers, "3.5" into 3.5; without an estimate there is no range.
      return estimate && { low: Number(estimate.low), high: Number(estimate.high) };
    }),
  );

/** In per cent, under a key such as "USDG_currency"; nothing for an asset that doesn't earn. */
export const assetEarnStrategyRange$ = rangesOf('flex');
export const assetBondedRange$ = rangesOf('bonded');

export const autoEarnStrategiesCount$ = flow$(() => strategiesOf('flex').length);

/**
 * Needs at least one source in the status, active or not, and one flex strategy.
 */
export const isAutoEarnAvailable$ = flow$(
  () => Object.keys(sources$.get() ?? {}).length > 0 && autoEarnStrategiesCount$.get() > 0,
);

export const isBaseRewardsAutoEarnActive$ = flow$(() => sources$.get()?.base_rewards === true);
