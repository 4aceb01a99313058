import { useRef } from 'react';

/** Holds on to the last value that was set, for a screen that outlives its selection as it closes. */
export function useLatestDefinedValue<Value>(value: Value): Value {
  // The compiler takes no hook that writes a reference while it renders.
  'use no memo';
  const latest = useRef(value);
  latest.current = value ?? latest.current;
  return latest.current;
}
