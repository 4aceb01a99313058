/**
 * Stands for a function in a route's parameters, so that navigation state stays plain data. Once
 * that state has been stored and read again, the function is gone, and calling it does nothing.
 */
export interface CallbackParam<Values extends unknown[] = []> {
  /** Never there: it carries the type. */
  readonly takes?: (...values: Values) => void;
}

const callbacks = new WeakMap<CallbackParam<never>, (...values: never) => void>();

/** For whoever opens the route. */
export function toCallbackParam<Values extends unknown[]>(
  callback: (...values: Values) => void,
): CallbackParam<Values> {
  const param = {};
  callbacks.set(param, callback);
  return param;
}

/** For the screen that was opened. */
export const callbackOf =
  <Values extends unknown[]>(param: CallbackParam<Values> | undefined) =>
  (...values: Values): void => {
    const callback = param && callbacks.get(param as CallbackParam<never>);
    callback?.(...(values as never));
  };
