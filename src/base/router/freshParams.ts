import { isRecord } from '@frontend/guards';
import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/** Down to the innermost screen that is named. A route's other values keep their identity. */
function copyParams(params: unknown): unknown {
  if (!isRecord(params)) return params;
  const isNested = typeof params.screen === 'string' && 'params' in params;
  return isNested ? { ...params, params: copyParams(params.params) } : { ...params };
}

const copyParamsOf = <Value extends object>(value: Value): Value =>
  'params' in value ? { ...value, params: copyParams(value.params) } : value;

function refresh<Action extends NavigationAction>(action: Action): Action {
  const { payload } = action;
  if (!payload) return action;
  // A reset keeps the routes that have a key as they stand, with what they were opened with.
  const routes = 'routes' in payload && Array.isArray(payload.routes) && payload.routes;
  return {
    ...action,
    payload: routes
      ? { ...payload, routes: routes.map((route) => (route.key ? route : copyParamsOf(route))) }
      : copyParamsOf(payload),
  };
}

/**
 * For `UNSTABLE_router`. A nested navigator ignores an object of parameters that it has followed
 * before, such as a constant: the second press of a button would lead to where the last one led.
 */
export const withFreshParams = <State extends NavigationState, Action extends NavigationAction>({
  getStateForAction,
}: Router<State, Action>): Pick<Router<State, Action>, 'getStateForAction'> => ({
  getStateForAction: (state, action, options) => getStateForAction(state, refresh(action), options),
});
