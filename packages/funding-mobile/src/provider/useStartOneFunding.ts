import type { EntrypointDescriptor, StartOneFundingOptions } from '@frontend/funding-sdk';
import { CommonActions, NavigationContainerRefContext } from '@react-navigation/native';
import { type ContextType, use, useCallback } from 'react';
import { ONE_FUNDING_ROUTE, type OneFundingParams } from './routes';

export const findFlow = (root: ContextType<typeof NavigationContainerRefContext>) =>
  root?.getRootState()?.routes.find(({ name }) => name === ONE_FUNDING_ROUTE);

/** `startOneFunding` alone, for the app's start: this file brings nothing of the engine with it. */
export function useStartOneFunding() {
  const root = use(NavigationContainerRefContext);
  return useCallback(
    (
      descriptor: EntrypointDescriptor,
      options: StartOneFundingOptions & Pick<OneFundingParams, 'onEnd'> = {},
    ): void => {
      const kept = options.shouldClosePreviouslyOpened ? undefined : findFlow(root)?.params;
      // A copy, since its identity tells one run from the next.
      const params = kept ?? { entrypointDescriptor: { ...descriptor }, onEnd: options.onEnd };
      root?.dispatch(CommonActions.navigate(ONE_FUNDING_ROUTE, params, { pop: true }));
    },
    [root],
  );
}
