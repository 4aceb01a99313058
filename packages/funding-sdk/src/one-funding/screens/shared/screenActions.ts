import { useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { use, useCallback } from 'react';
import {
  OneFundingRouteContext,
  useOneFundingDepHooks,
  useOneFundingInternal,
} from '../../context';
import type { OneFundingMachineEvent } from '../../context/events';
import { INLINE_SECONDARY } from '../../context/inlineSecondaryScreen';
import { isSameRouteDescriptor } from '../../context/isSameRouteDescriptor';

const logger = getLogger('funding-sdk');

/**
 * How a screen speaks to the machine. Once the flow has left the screen, its events are dropped:
 * a second tap or a late answer would otherwise be taken for the next screen's.
 */
export function useOneFundingSend(): (event: OneFundingMachineEvent) => void {
  const { machineActorRef, routingDriver } = useOneFundingInternal();
  const ownRoute = use(OneFundingRouteContext);
  return useLatestCallback((event: OneFundingMachineEvent) => {
    const stack = routingDriver.history.getStack();
    const current = stack.findLast(({ screenName }) => screenName !== INLINE_SECONDARY);
    const isHeard =
      !ownRoute || [current, stack.at(-1)].some((each) => isSameRouteDescriptor(each, ownRoute));
    if (isHeard) machineActorRef.send(event);
  });
}

/** The header's actions. The flow's first screen has no way back. */
export function useOneFundingScreenCommonCallbacks() {
  const { routingDriver, stopOneFunding } = useOneFundingInternal();
  const send = useOneFundingSend();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const ownRoute = use(OneFundingRouteContext);
  const isFirst = isSameRouteDescriptor(routingDriver.history.getStack()[0], ownRoute);
  return {
    onBack: isFirst ? undefined : () => send({ type: 'BACK' }),
    onClose: stopOneFunding,
    onHelp: () => navigateToExitPoint({ type: 'support' }),
  };
}

/** Says where the flow stood, and with what; never an address or an amount. */
export function useOneFundingLogger() {
  const { machineActorRef } = useOneFundingInternal();
  const logErrorWithExtras = useCallback(
    (error: unknown, message = 'A funding flow failed', details?: Record<string, unknown>) => {
      const { value, context } = machineActorRef.getSnapshot();
      const { mode, asset, network, method } = context.sdkPublicStoreRef.current;
      const events = context.machineInternalRefs.current.eventStack.getStack().slice(-10);
      const extra = { machineValue: value, mode, asset, network, method, events, ...details };
      logger.error(message, { error, extra });
    },
    [machineActorRef],
  );
  return { logErrorWithExtras };
}
