import type { ProviderPorts } from './types';

/** The providers' libraries are for phones only. */
export const libraries: ProviderPorts = {};
