import { useMemo } from 'react';

/** Keeps the identity of plain data while its contents stay the same. */
export function useByValue<Value>(value: Value): Value {
  const json = JSON.stringify(value);
  return useMemo(() => (json === undefined ? undefined : JSON.parse(json)), [json]);
}
