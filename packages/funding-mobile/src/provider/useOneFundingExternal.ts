import {
  createDepsResolution,
  isSameRouteDescriptor,
  OneFundingInternalContext,
} from '@frontend/funding-sdk';
import { NavigationContainerRefContext, StackActions } from '@react-navigation/native';
import { use, useMemo } from 'react';
import { RegisterRoutingDriver } from './RegisterRoutingDriver';
import { findFlow, useStartOneFunding } from './useStartOneFunding';

const withoutProvider = {
  resolveOneFundingDeps: () => createDepsResolution().resolveOneFundingDeps(),
  oneFundingExternalDepsResolutionRef: { current: undefined },
};

/**
 * How any screen starts, stops and observes a flow. It needs no provider: a flow brings its own
 * with its route, and so the engine is neither loaded nor kept while none runs.
 */
export function useOneFundingExternal() {
  const root = use(NavigationContainerRefContext);
  const startOneFunding = useStartOneFunding();
  const { resolveOneFundingDeps, oneFundingExternalDepsResolutionRef } =
    use(OneFundingInternalContext) ?? withoutProvider;

  return useMemo(() => {
    function stopOneFunding(): void {
      const source = findFlow(root)?.key;
      if (source)
        root?.dispatch({ ...StackActions.pop(), source, target: root.getRootState()?.key });
    }

    return {
      startOneFunding,
      stopOneFunding,
      isOneFundingOpen: () => findFlow(root) !== undefined,
      RegisterRoutingDriver,
      isSameRouteDescriptor,
      oneFundingExternalDepsResolutionRef,
      resolveOneFundingDeps,
    };
  }, [root, startOneFunding, oneFundingExternalDepsResolutionRef, resolveOneFundingDeps]);
}
