import { useVisibleInterval } from '@frontend/hooks';
import { backendNow } from '@frontend/zweb-request';
import { subDays } from 'date-fns/subDays';
import { subMinutes } from 'date-fns/subMinutes';
import { subMonths } from 'date-fns/subMonths';
import { subWeeks } from 'date-fns/subWeeks';
import { subYears } from 'date-fns/subYears';
import { useState } from 'react';

const CHECK_MS = 1000;
const QUARTER_HOUR_MS = 900_000;

/** A value that is made anew once it is too old, while it is shown. */
export function useTimedMemo<Value>(create: () => Value, lifetimeMs = 60_000): Value {
  const make = () => ({ value: create(), endsAt: Date.now() + lifetimeMs });
  const [held, setHeld] = useState(make);
  useVisibleInterval(() => {
    if (Date.now() >= held.endsAt) setHeld(make());
  }, CHECK_MS);
  return held.value;
}

const STARTS: Record<string, (now: Date) => Date> = {
  // One candle more, so that the chart begins a whole day ago.
  '24H': (now) => subMinutes(subDays(now, 1), 15),
  '1W': (now) => subWeeks(now, 1),
  '1M': (now) => subMonths(now, 1),
  '3M': (now) => subMonths(now, 3),
  '6M': (now) => subMonths(now, 6),
  '1Y': (now) => subYears(now, 1),
  '5Y': (now) => subYears(now, 5),
};

export function getChartStart(intervalKey: string, now: Date): number {
  const start = STARTS[intervalKey] ?? ((date) => subDays(date, 1));
  return Math.floor(start(now).getTime() / 1000);
}

/** Where a bundle's chart begins, in Unix seconds. It moves seldom, since queries are kept by it. */
export const useChartSince = (intervalKey: string): number =>
  getChartStart(
    intervalKey,
    useTimedMemo(() => new Date(backendNow()), QUARTER_HOUR_MS),
  );
