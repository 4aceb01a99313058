/*
 * Binds the `getKycFlows` declaration to 'fixed' and exports the resulting pair.
 */
import * as shared from '@frontend/zweb-internal-handlers';

export const { getKycFlows, getKycFlowsCacheKeys } = shared.bindOperation(
  shared.getKycFlows.declaration,
  'fixed',
);
