import { useVisibleEffect, useVisibleInterval } from '@frontend/hooks';
import { useEffectEvent } from 'react';

const REREAD_MS = 15_000;

/** Orders run at the backend, which tells nobody. */
export function useRereadWhileShown(refetch: () => unknown) {
  const reread = useEffectEvent(() => void refetch());
  useVisibleEffect(() => reread(), []);
  useVisibleInterval(() => void refetch(), REREAD_MS);
}
