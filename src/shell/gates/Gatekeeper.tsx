import { useUserAgeRestricted } from '@frontend/age-check-mobile';
import { useListenAppActiveState } from '@frontend/hooks';
import { useIsMoneyMoving } from '@frontend/money-action';
import {
  ForceUpdateScreen,
  type OtaUpdateCheckStrategy,
  shouldShowBlockingForceUpdateScreen,
  useOtaUpdatesChecker,
} from '@frontend/ota-updates-manager';
import { type ComponentType, useEffect, useState } from 'react';
import { ForceStoreUpdate, useShouldUpdateApp } from '../../base/updates';

import { AgeRestrictedScreen } from './AgeRestrictedScreen';

const UPDATE_CHECKS: readonly OtaUpdateCheckStrategy[] = [
  { type: 'on-mount', enabled: true },
  { type: 'app-state', enabled: true },
  { type: 'polling', enabled: true, interval: 15 * 60_000 },
];

function useIsForcedUpdateDue(): boolean {
  const { state } = useOtaUpdatesChecker({ strategies: UPDATE_CHECKS });
  // The app shouldn't flash up in the moment before it starts again.
  const isRestarting = state.status === 'restarting' && state.type === 'forced';
  return shouldShowBlockingForceUpdateScreen(state) || isRestarting;
}

/** The store's answer changes outside the app, so coming back is when to ask again. */
function useIsAgeRestricted(): boolean {
  const { isUserAgeRestricted, checkUserAgeRestricted } = useUserAgeRestricted({ enabled: true });
  useListenAppActiveState(checkUserAgeRestricted);
  return isUserAgeRestricted;
}

function useGate(): ComponentType | null {
  const isForcedUpdateDue = useIsForcedUpdateDue();
  const isAgeRestricted = useIsAgeRestricted();
  // The store's version holds whatever an update over the air would bring.
  if (useShouldUpdateApp()) return ForceStoreUpdate;
  if (isForcedUpdateDue) return ForceUpdateScreen;
  return isAgeRestricted ? AgeRestrictedScreen : null;
}

const READING_MS = 5000;

/** Nobody is cut off from an order, nor from reading how it ended: their bank's app may bring them back to a gate. */
function useMayInterrupt(): boolean {
  const isMoneyMoving = useIsMoneyMoving();
  const [mayInterrupt, setMayInterrupt] = useState(!isMoneyMoving);
  useEffect(() => {
    const timer = setTimeout(() => setMayInterrupt(!isMoneyMoving), isMoneyMoving ? 0 : READING_MS);
    return () => clearTimeout(timer);
  }, [isMoneyMoving]);
  return mayInterrupt && !isMoneyMoving;
}

interface Props {
  onChange: (gate: ComponentType | null) => void;
  /** For what else would take the screens away. */
  onMayInterrupt: (mayInterrupt: boolean) => void;
}

/** Decides whether something stands in the place of all screens. It outlives them, to let go again. */
export function Gatekeeper({ onChange, onMayInterrupt }: Props) {
  const gate = useGate();
  const mayInterrupt = useMayInterrupt();
  useEffect(() => {
    if (mayInterrupt || !gate) onChange(gate);
  }, [gate, mayInterrupt, onChange]);
  useEffect(() => onMayInterrupt(mayInterrupt), [mayInterrupt, onMayInterrupt]);
  return null;
}
