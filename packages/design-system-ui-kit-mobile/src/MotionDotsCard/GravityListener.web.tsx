import type { GravityListenerProps } from './GravityListener';

/** Browsers lend the sensor only after asking, which a decoration is not worth. */
export const GravityListener = (_props: GravityListenerProps) => null;
