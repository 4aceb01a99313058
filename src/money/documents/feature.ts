/*
 * Declares the document routes, their addresses and the feature's effects.
 */
import { defineFeature, screen, sheet } from '../../base/registry';
import { documentsEffects } from './effects';

export const routes = {
  root: {
    Documents: screen({ address: '/documents' }),
    AccountStatements: screen({ address: '/documents/statements' }),
    TaxDocuments: screen({ address: '/documents/tax' }),
    OtherDocuments: screen({ address: '/documents/other' }),
    ExportHistory: screen({ address: '/documents/export' }),
    DocumentsInfoBottomSheet: sheet(),
  },
};

export const feature = defineFeature({
  routes,
  // Loaded on demand, while the effects are imported directly and so don't depend on the screens'
  // code being loaded.
  screens: () => import('./screens'),
  effects: { documentsEffects },
});
