import { AppSchemes } from './addresses';

/** Of a link into this app, for whoever gets it on a device of this kind. */
export const toOwnAddress = (path: string): string =>
  AppSchemes['vorlan-consumer'].urlScheme + path;
