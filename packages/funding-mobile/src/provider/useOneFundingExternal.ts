import {
  createDepsResolution,
  type EntrypointDescriptor,
  isSameRouteDescriptor,
  OneFundingInternalContext,
  type StartOneFundingOptions,
} from '@frontend/funding-sdk';
import {
  CommonActions,
  NavigationContainerRefContext,
  StackActions,
} from '@react-navigation/native';
import { use, useMemo } from 'react';
import { RegisterRoutingDriver } from './RegisterRoutingDriver';
import { ONE_FUNDING_ROUTE, type OneFundingParams } from './routes';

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
  const { resolveOneFundingDeps, oneFundingExternalDepsResolutionRef } =
    use(OneFundingInternalContext) ?? withoutProvider;

  return useMemo(() => {
    const findFlow = () =>
      root?.getRootState()?.routes.find(({ name }) => name === ONE_FUNDING_ROUTE);

    function startOneFunding(
      descriptor: EntrypointDescriptor,
      options: StartOneFundingOptions & Pick<OneFundingParams, 'onEnd'> = {},
    ): void {
      const kept = options.shouldClosePreviouslyOpened ? undefined : findFlow()?.params;
      // A copy, since its identity tells one run from the next.
      const params = kept ?? { entrypointDescriptor: { ...descriptor }, onEnd: options.onEnd };
      root?.dispatch(CommonActions.navigate(ONE_FUNDING_ROUTE, params, { pop: true }));
    }

    function stopOneFunding(): void {
      const source = findFlow()?.key;
      if (source)
        root?.dispatch({ ...StackActions.pop(), source, target: root.getRootState()?.key });
    }

    return {
      startOneFunding,
      stopOneFunding,
      isOneFundingOpen: () => findFlow() !== undefined,
      RegisterRoutingDriver,
      isSameRouteDescriptor,
      oneFundingExternalDepsResolutionRef,
      resolveOneFundingDeps,
    };
  }, [root, oneFundingExternalDepsResolutionRef, resolveOneFundingDeps]);
}
