/*
 * Declares the routes of the transfer and the params they take. The screens come through a dynamic
 * import, so their code is loaded only when asked for.
 */
import type { CallbackParam } from '../../../base/navigation';
import { defineFeature, screen, sheet, sheets } from '../../../base/registry';

import type { TransferDraft } from './transfer';

export const routes = {
  root: {
    WalletTransfer: screen({ address: '/transfer' }),
    WalletTransferReviewSheet: sheet<{ draft: TransferDraft; onConfirm: CallbackParam }>(),
    ...sheets('WalletTransferErrorSheet', 'WalletTransferAccountsInfoSheet'),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
