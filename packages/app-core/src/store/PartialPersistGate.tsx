import { type ReactNode, useEffect, useState } from 'react';
import type { Persistor } from 'redux-persist';

interface PartialPersistGateProps {
  persistor: Persistor;
  /** Persist keys whose rehydration is not waited for. */
  omitReducers: readonly string[];
  children: ReactNode;
}

export function PartialPersistGate({ persistor, omitReducers, children }: PartialPersistGateProps) {
  const [waiting, setWaiting] = useState(true);

  useEffect(() => {
    if (!waiting) return;
    const check = () => {
      if (persistor.getState().registry.every((key) => omitReducers.includes(key))) {
        setWaiting(false);
      }
    };
    const unsubscribe = persistor.subscribe(check);
    check();
    return unsubscribe;
  }, [persistor, omitReducers, waiting]);

  return waiting ? null : children;
}
