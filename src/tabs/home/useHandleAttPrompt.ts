import { setAdvertisingIdInContext } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';

/** Hands the device's advertising id to analytics, if it may be read. It asks the customer nothing. */
export function useHandleAttPrompt(): void {
  useEffect(() => void setAdvertisingIdInContext(), []);
}
