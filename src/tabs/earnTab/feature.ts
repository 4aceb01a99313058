/*
 * Registers the Earn tab, shown when its selector allows, and loads its screen on demand.
 */
import { defineFeature, tab } from '../../base/registry';
import { isEarnTabAvailableSelector } from '../../money/earn';

export const routes = {
  HomeTabs: { Earn: tab({ order: 40, when: isEarnTabAvailableSelector }) },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
