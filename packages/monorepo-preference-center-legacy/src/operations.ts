import * as shared from '@frontend/zweb-internal-handlers';

export const {
  getUserCommunicationPreferences,
  getUserCommunicationPreferencesCacheKeys,
  createGetUserCommunicationPreferencesQueryOptions,
  useGetUserCommunicationPreferences,
} = shared.bindQuery(shared.getUserCommunicationPreferences.declaration, 'early');
