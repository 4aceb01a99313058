import { isMoneyActionBusy, type MoneyState } from '@frontend/money-action';
import { useEffect, useEffectEvent } from 'react';
import { useRootNavigation } from '../base/navigation';

interface Moving {
  isBusy: boolean;
  getState: () => MoneyState<unknown>;
  /** Closes the card issuer's page: going back from it ends that page alone. */
  endChallenge?: () => void;
}

/** Nobody leaves while money is under way: the screen is what tells how it ended. */
export function useStayWhileMoving({ isBusy, getState, endChallenge }: Moving): void {
  const navigation = useRootNavigation();
  // The outcome leaves the screen before the screen has been drawn with it.
  const holdsBack = useEffectEvent(() => {
    endChallenge?.();
    return isMoneyActionBusy(getState());
  });
  useEffect(
    () => navigation.addListener('beforeRemove', (event) => holdsBack() && event.preventDefault()),
    [navigation],
  );
  useEffect(() => navigation.setOptions({ gestureEnabled: !isBusy }), [navigation, isBusy]);
}
