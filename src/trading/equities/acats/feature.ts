/*
 * Declares the routes of a stock transfer from another broker and loads their screens by a dynamic
 * import. The three sheets sit at the root beside the stack, so they open without the steps of the
 * form.
 */
import { defineFeature, screen, sheet, sheets, stack } from '../../../base/registry';

export const routes = {
  root: {
    EquitiesAcatsStack: stack(),
    ...sheets(
      'EquitiesAcatsComplete',
      'EquitiesAcatsTransferUnderReviewPanel',
      /** What the transfer of stocks is, and the way into one. */
      'EquitiesTransfer',
    ),
  },
  EquitiesAcatsStack: {
    EquitiesAcatsSelectBroker: screen(),
    EquitiesAcatsEnterBroker: screen(),
    EquitiesAcatsAccount: screen(),
    EquitiesAcatsAccountNamePanel: sheet(),
    EquitiesAcatsSelectAssets: screen(),
    EquitiesAcatsShares: screen(),
    EquitiesAcatsReview: screen(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
