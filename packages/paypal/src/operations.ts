import * as shared from '@frontend/zweb-internal-handlers';

export const { getDepositMethods, getDepositMethodsCacheKeys } = shared.bindOperation(
  shared.getDepositMethods.declaration,
  'early',
);

export const { getDepositsLimits, getDepositsLimitsCacheKeys } = shared.bindOperation(
  shared.getDepositsLimits.declaration,
  'early',
);
