/*
 * Registers the borrow feature with the app: its routes, its part on an asset's page, its startup
 * code, its link and its flags. Screens, startup and the asset part are given as functions that
 * import their module, so that evaluating this registration loads none of them.
 */
import { deferComponent } from '@frontend/app-core';
import { defineFeature, modal, screen, sheet, sheets } from '../../base/registry';
import { flags } from './flags';
import type { LoanInfoSheetVariant, LoanParams } from './params';

export const routes = {
  root: {
    BorrowDeepLink: screen(),
    BorrowFaqSheet: modal(),
    /** From an asset's page, that asset is named first among what secures the loan. */
    BorrowFlow: screen<{ collateralAsset?: string } | undefined>(),
    LoanCentre: screen({ address: '/loans' }),
    LoanDetail: screen<LoanParams>(),
    LoanHistory: screen({ address: '/loans/history' }),
    LoanInfoSheet: sheet<{ variant: LoanInfoSheetVariant }>(),
    LoanRepay: screen<LoanParams>(),
    ...sheets('LoanHealthSheet', 'MarginCallSheet'),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  parts: {
    AssetOverview: {
      order: 30,
      // Both have to hold: a signed-out customer doesn't get this part, nor does an asset that
      // isn't a coin.
      when: ({ isAuthenticated, isCoin }) => isAuthenticated && isCoin,
      component: deferComponent(
        () => import('./BorrowAgainstAsset'),
        ({ BorrowAgainstAsset }) => BorrowAgainstAsset,
      ),
    },
  },
  startup: () => import('./Startup'),
  promptRank: 40,
  links: { borrow: { route: 'BorrowDeepLink' } },
  flags,
});
