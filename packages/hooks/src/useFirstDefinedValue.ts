import { useRef } from 'react';

/** Keeps the first value that is set, for the life of the component. */
export function useFirstDefinedValue<Value>(value: Value): Value {
  // The compiler takes no hook that writes a reference while it renders.
  'use no memo';
  const first = useRef(value);
  first.current ??= value;
  return first.current;
}
