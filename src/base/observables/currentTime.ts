import { source$ } from '@frontend/app-core';
import { backendNow } from '@frontend/zweb-request';

/** In milliseconds since the epoch. It moves on each second, and only while something follows it. */
export const currentTime = source$({
  getCurrentValue: () => Math.floor(backendNow() / 1000) * 1000,
  subscribe(emit) {
    const timer = setInterval(() => emit(Math.floor(backendNow() / 1000) * 1000), 1000);
    return () => clearInterval(timer);
  },
});
