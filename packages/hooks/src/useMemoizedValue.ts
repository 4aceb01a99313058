import { hashKey } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

/** The same object for as long as plain data stays equal. A change shows from the next render on. */
export function useMemoizedValue<Value>(value: Value): Value {
  const [held, setHeld] = useState(value);
  useEffect(() => {
    if (hashKey([value]) !== hashKey([held])) setHeld(value);
  }, [value, held]);
  return held;
}
