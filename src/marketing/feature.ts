/*
 * Registers the feature's startup module, which is loaded only when the function is called.
 */
import { defineFeature } from '../registry';

export const feature = defineFeature({ startup: () => import('./Startup') });
