/*
 * Registers the success sheet as a modal root route whose screens are imported on demand.
 */
import { defineFeature, modal } from '../../../base/registry';
import { flags } from './flags';
import type { SuccessSheetParams } from './SuccessSheetParams';

export const routes = {
  root: { SuccessSheet: modal<SuccessSheetParams>() },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
