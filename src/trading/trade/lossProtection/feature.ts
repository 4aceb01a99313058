import { defineFeature, screen } from '../../../base/registry';

export const routes = {
  Trade: {
    /** The coin that a deposit was begun for. */
    LossProtectionAssetSelection: screen<{ receiveAsset?: string } | undefined>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
