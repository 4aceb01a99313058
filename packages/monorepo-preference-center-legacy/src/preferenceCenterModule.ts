import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';

/** The texts are English only, so far. */
const preferenceCenterLanguages = {};

export const preferenceCenterModuleConfig = moduleManager.defineModule(
  'preferenceCenter',
  ({ product }: { product: string }) => ({
    product,
    featureFlags: flags,
    translations: preferenceCenterLanguages,
  }),
);
