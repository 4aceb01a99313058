/*
 * Registers the marketing startup component, imported only when the loader is called.
 */
import { defineFeature } from '../../base/registry';

export const feature = defineFeature({ startup: () => import('./Startup') });
