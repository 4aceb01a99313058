import { createContext, use, useCallback, useReducer, useRef } from 'react';
import { useOneFundingDepHooks, useOneFundingInternal } from './internalContext';
import type { RouteDescriptor, RouteParams } from './routes';

/** The route of the screen that is drawn, which need not be the newest one. */
export const OneFundingRouteContext = createContext<RouteDescriptor | undefined>(undefined);

/** Losing the focus costs no render: the screen learns of it when it next renders anyway. */
export function useIsFocused(): boolean {
  'use no memo';
  const { useFocusEffect } = useOneFundingDepHooks();
  const isFocused = useRef(true);
  const [, render] = useReducer((count: number) => count + 1, 0);
  useFocusEffect(
    useCallback(() => {
      if (!isFocused.current) render();
      isFocused.current = true;
      return () => {
        isFocused.current = false;
      };
    }, []),
  );
  return isFocused.current;
}

const NO_PARAMS: RouteParams = {};

/** What the event that led to this screen carried, for as long as the screen lives. */
export function useOneFundingRouteParams(): RouteParams {
  'use no memo';
  const { routingDriver } = useOneFundingInternal();
  const ownRoute = use(OneFundingRouteContext);
  const kept = useRef<RouteParams>(undefined);
  kept.current ??= (ownRoute ?? routingDriver.history.getCurrent())?.routeParams;
  return kept.current ?? NO_PARAMS;
}
