import * as shared from '@frontend/zweb-internal-handlers';

/** Unlike the package's early list, this one is refreshed when a method is removed. */
export const {
  listTwoFactorConfigurations,
  listTwoFactorConfigurationsCacheKeys,
  createListTwoFactorConfigurationsQueryOptions,
  useListTwoFactorConfigurations,
} = shared.bindQuery(shared.listTwoFactorConfigurations.declaration, 'fixed');
