import { defineFeature, screen } from '../../../base/registry';

export const routes = { Trade: { LossProtectionAssetSelection: screen() } };

export const feature = defineFeature({ routes, screens: () => import('./screens') });
