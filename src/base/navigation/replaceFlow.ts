import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';

/** With the flow go the sheets that stand over it, so that no way leads back to it. */
function leaveFlow(flow: string, next: readonly { name: string; params: object }[]): void {
  const state = navigationRef.current?.getRootState();
  if (!state) return;
  const place = state.routes.findLastIndex((route) => route.name === flow);
  const below = place < 0 ? state.routes : state.routes.slice(0, place);
  // Closing what comes next must lead somewhere.
  const kept = below.length > 0 ? below : [{ name: 'HomeTabs' }];
  const routes = [...kept, ...next];
  navigationRef.current?.dispatch({
    ...CommonActions.reset({ index: routes.length - 1, routes: routes as never }),
    target: state.key,
    // Without one, the guard of a screen where money moves would take it for the customer's way out.
    source: flow,
  });
}

export const closeFlow = (flow: string): void => leaveFlow(flow, []);

export const replaceFlow = (flow: string, name: string, params: object): void =>
  leaveFlow(flow, [{ name, params }]);
