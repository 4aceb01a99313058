/*
 * Shows the time left as text, worked out anew from the backend's clock at each tick, so a late
 * tick doesn't make it drift.
 */
import { backendNow } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';

const pad = (part: number) => String(part).padStart(2, '0');

/** "01:02:05", or "00:59" when there are no hours. */
export function formatTimeLeft(endsAt: number, now: number): string {
  // Rounded down and never below zero: 3,725,900 ms gives 3725 seconds, written "01:02:05".
  const total = Math.max(0, Math.floor((endsAt - now) / 1000));
  const hours = Math.floor(total / 3600);
  const clock = [Math.floor(total / 60) % 60, total % 60].map(pad).join(':');
  return hours > 0 ? `${pad(hours)}:${clock}` : clock;
}

/** A piece of a text. */
export function CountdownTill({ date }: { date: Date }) {
  // As a number it keeps the effect from restarting when a parent passes a new `Date` for the same
  // moment.
  const endsAt = date.getTime();
  const [text, setText] = useState(() => formatTimeLeft(endsAt, backendNow()));
  useEffect(() => {
    const timer = setInterval(() => setText(formatTimeLeft(endsAt, backendNow())), 1000);
    return () => clearInterval(timer);
  }, [endsAt]);
  return text;
}
