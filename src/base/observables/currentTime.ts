import { source$ } from '@frontend/app-core';

/** In milliseconds since the epoch. It moves on each second, and only while something follows it. */
export const currentTime = source$({
  getCurrentValue: () => Math.floor(Date.now() / 1000) * 1000,
  subscribe(emit) {
    const timer = setInterval(() => emit(Math.floor(Date.now() / 1000) * 1000), 1000);
    return () => clearInterval(timer);
  },
});
