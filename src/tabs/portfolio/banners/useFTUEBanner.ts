import { droplet$, flow$, fromObservableStore$, useTap } from '@frontend/app-core';
import { tradingAccessSelector } from '@frontend/onboarding-mobile';
import { backendNow } from '@frontend/zweb-request';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { appStore$, createStoreObservable, currentTime } from '../../../base/observables';
import { setFTUEBannerTimer } from '../../../base/preferences';

import { ftueInfo$, hasOwnedAssets$ } from '../useFTUEInfo';

/** For screens that lay out around the banner, in points. */
export const APPROXIMATE_FTUE_BANNER_HEIGHT = 300;

/** A new customer gets a moment to look around before being asked to buy. */
const BANNER_DELAY_MS = 60_000;

/** For every screen and every customer, until the app starts anew. */
const isDismissed$ = droplet$(false);
const timer$ = fromObservableStore$(appStore$.FTUEBannerTimer);

/** In the United Kingdom, being verified is not enough. */
const mayTrade$ = fromObservableStore$(
  createStoreObservable((state) => tradingAccessSelector(state) === 'active'),
);

const isReadyToStart$ = flow$(() => {
  const { isAuthenticated, isLoading, isVerified } = ftueInfo$.get();
  const isReady = isAuthenticated && !isLoading && isVerified && mayTrade$.get();
  return isReady && hasOwnedAssets$.get() === false;
});

const isVisible$ = flow$(() => {
  const timer = timer$.get();
  // The clock is read last, so that it runs only for those who wait for the banner.
  return (
    !isDismissed$.get() && isReadyToStart$.get() && timer !== undefined && currentTime.get() > timer
  );
});

const dismiss = () => isDismissed$.set(true);

export const useFTUEBanner = () => ({ isFTUEBannerVisible: useTap(isVisible$), dismiss });

/** Starts the wait for the banner, the first time that a customer could be shown it. */
export function useStartFTUEBannerTimer(): void {
  const dispatch = useDispatch();
  const isReady = useTap(isReadyToStart$);
  const hasStarted = useTap(timer$) !== undefined;
  useEffect(() => {
    if (isReady && !hasStarted) dispatch(setFTUEBannerTimer(backendNow() + BANNER_DELAY_MS));
  }, [isReady, hasStarted, dispatch]);
}
