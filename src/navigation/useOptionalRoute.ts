/*
 * Gives screens a function that opens a route listed in `OptionalParamList`. `useOpen` builds the
 * function, and `useOptionalRoute` hands it out only when `hasRoute` finds the name in the calling
 * navigator or one around it.
 */
import { CommonActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { hasRoute } from './hasRoute';
import type { InfoPopoverPanelParams, OptionalParamList } from './routes';
import { useRootNavigation } from './useRootNavigation';

type Open<Name extends keyof OptionalParamList> = (params: OptionalParamList[Name]) => void;

function useOpen<Name extends keyof OptionalParamList>(name: Name): Open<Name> {
  const navigation = useRootNavigation();
  // These names are missing from `RootParamList`, so a plain action is dispatched instead of the
  // typed `navigate`.
  return useCallback(
    (params) => navigation.dispatch(CommonActions.navigate(name, params)),
    [navigation, name],
  );
}

/** The way to a screen that another feature brings; nothing in a build without that feature. */
export function useOptionalRoute<Name extends keyof OptionalParamList>(name: Name) {
  // Called before the check because hooks must run on every render, whichever way the check goes.
  const open = useOpen(name);
  return hasRoute(useRootNavigation(), name) ? open : undefined;
}

/**
 * Returns the opener without asking `hasRoute`, so the caller has no undefined to handle.
 */
export const useNavigateToInfoPopoverPanel = (): ((params: InfoPopoverPanelParams) => void) =>
  useOpen('InfoPopoverPanel');
