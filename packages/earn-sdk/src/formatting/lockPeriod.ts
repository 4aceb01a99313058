const UNITS = [
  ['days', 86_400],
  ['hours', 3600],
  ['minutes', 60],
  ['seconds', 1],
] as const;

export interface LockPeriod {
  unit: (typeof UNITS)[number][0] | 'instant';
  value: number;
}

/** In the largest unit that it fills, rounded up: a period is never told too short. */
export function formatLockPeriod(seconds: number): LockPeriod {
  const [unit, length] = UNITS.find(([, size]) => seconds >= size) ?? [];
  return unit ? { unit, value: Math.ceil(seconds / length) } : { unit: 'instant', value: 0 };
}
