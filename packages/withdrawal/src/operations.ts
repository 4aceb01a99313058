import * as shared from '@frontend/zweb-internal-handlers';

export const { getWithdrawalStatus, getWithdrawalStatusCacheKeys } = shared.bindOperation(
  shared.getWithdrawalStatus.declaration,
  'early',
);

export const {
  getTwoFactorConfigurations,
  getTwoFactorConfigurationsCacheKeys,
  useGetTwoFactorConfigurations,
} = shared.bindQuery(shared.getTwoFactorConfigurations.declaration, 'early');

export const { validateWithdrawalAddress, validateWithdrawalAddressCacheKeys } =
  shared.bindOperation(shared.validateWithdrawalAddress.declaration, 'early');
