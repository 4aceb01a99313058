/*
 * Declares two sheets that are open to everybody; their components come through a dynamic import.
 */
import { defineFeature, sheet } from '../../base/registry';

export const routes = {
  root: {
    AppUpdateSheet: sheet<{ updateNotesElement?: string }>({ access: 'everybody' }),
    FeedbackFullSheet: sheet({ access: 'everybody' }),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
