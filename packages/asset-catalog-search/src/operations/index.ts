import * as shared from '@frontend/zweb-internal-handlers';

export const { readProfile, readProfileCacheKeys, createReadProfileQueryOptions, useReadProfile } =
  shared.bindQuery(shared.readProfile.declaration, 'fixed');
