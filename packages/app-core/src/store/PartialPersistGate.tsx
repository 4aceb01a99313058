import { type ReactNode, useEffect, useState } from 'react';
import type { Persistor } from 'redux-persist';

interface GateSettings {
  persistor: Persistor;
  /** Persist keys whose rehydration is not waited for. */
  omitReducers: readonly string[];
}

const isRehydrated = ({ persistor, omitReducers }: GateSettings) =>
  persistor.getState().registry.every((key) => omitReducers.includes(key));

export function PartialPersistGate({
  persistor,
  omitReducers,
  children,
}: GateSettings & { children: ReactNode }) {
  // Where the storage answers at once, all is back before the first render.
  const [waiting, setWaiting] = useState(() => !isRehydrated({ persistor, omitReducers }));

  useEffect(() => {
    if (!waiting) return;
    const check = () => {
      if (isRehydrated({ persistor, omitReducers })) setWaiting(false);
    };
    const unsubscribe = persistor.subscribe(check);
    check();
    return unsubscribe;
  }, [persistor, omitReducers, waiting]);

  return waiting ? null : children;
}
