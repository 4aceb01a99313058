import { observable } from '@legendapp/state';

type DevOverrides = Readonly<Record<string, unknown>>;

/** For this run only. */
const devOverrides$ = observable<{ map: DevOverrides }>({ map: {} });

/** A value of null takes the override away. */
export function setDevOverride(key: string, value: unknown): void {
  const { [key]: _replaced, ...others } = devOverrides$.map.peek();
  devOverrides$.map.set(value === null ? others : { ...others, [key]: value });
}

export const getDevOverrides = (): DevOverrides => devOverrides$.map.get();
