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
  startup: () => import('./Startup'),
  promptRank: 40,
  links: { borrow: { route: 'BorrowDeepLink' } },
  flags,
});
