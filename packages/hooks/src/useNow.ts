import { backendNow } from '@frontend/zweb-request';
import { useSyncExternalStore } from 'react';
import { isAppInFront, onAppStateChange } from './appInFront';
import { createEventChannel } from './createEventChannel';

const MINUTE_MS = 60_000;
const HOUR_MS = 3_600_000;

/** What counts as another time. Days are those of the customer's own time zone. */
const UNITS = {
  minute: (time: number) => Math.floor(time / MINUTE_MS),
  hour: (time: number) => Math.floor(time / HOUR_MS),
  day: (time: number) => new Date(time).toDateString(),
} as const;

export type ClockUnit = keyof typeof UNITS;

const shown: Record<ClockUnit, number> = { minute: 0, hour: 0, day: 0 };

/** Stays the same until another minute or day has begun. */
function readClock(unit: ClockUnit): number {
  const time = backendNow();
  if (UNITS[unit](time) !== UNITS[unit](shown[unit])) shown[unit] = time;
  return shown[unit];
}

const ticks = createEventChannel();
let listeners = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopWatchingApp: (() => void) | undefined;

/** One timer for all, which rests with the app. */
function follow(): void {
  clearTimeout(timer);
  if (listeners > 0 && isAppInFront())
    timer = setTimeout(tick, MINUTE_MS - (backendNow() % MINUTE_MS));
}

function tick(): void {
  ticks.emit();
  follow();
}

function subscribe(listener: () => void): () => void {
  const end = ticks.on(listener);
  listeners += 1;
  if (listeners === 1) {
    stopWatchingApp = onAppStateChange(tick);
    follow();
  }
  return () => {
    end();
    listeners -= 1;
    if (listeners > 0) return;
    stopWatchingApp?.();
    follow();
  };
}

/**
 * The time for what a screen shows, in milliseconds. It renders anew when another minute, hour or day begins,
 * also after a return to the app; a time that a render reads by itself would stand still, since the
 * compiler works it out once. For seconds there is `useCountdown`.
 */
export const useNow = (unit: ClockUnit = 'minute'): number =>
  useSyncExternalStore(subscribe, () => readClock(unit));
