import * as shared from '@frontend/zweb-internal-handlers';

export const {
  getConversations,
  getConversationsCacheKeys,
  createGetConversationsQueryOptions,
  useGetConversations,
} = shared.bindQuery(shared.getConversations.declaration, 'stable');

export const {
  getConversationsConversationIdMessages,
  getConversationsConversationIdMessagesCacheKeys,
  createGetConversationsConversationIdMessagesQueryOptions,
  useGetConversationsConversationIdMessages,
} = shared.bindQuery(shared.getConversationsConversationIdMessages.declaration, 'stable');

export const {
  getChatLiveness,
  getChatLivenessCacheKeys,
  createGetChatLivenessQueryOptions,
  useGetChatLiveness,
} = shared.bindQuery(shared.getChatLiveness.declaration, 'stable');

export const {
  getSupportWaitTimes,
  getSupportWaitTimesCacheKeys,
  createGetSupportWaitTimesQueryOptions,
  useGetSupportWaitTimes,
} = shared.bindQuery(shared.getSupportWaitTimes.declaration, 'stable');

export {
  createGetVipAccountManagersQueryOptions,
  createReadUserFeaturesQueryOptions,
  getVipAccountManagers,
  getVipAccountManagersCacheKeys,
  readUserFeatures,
  readUserFeaturesCacheKeys,
  useGetVipAccountManagers,
  useReadUserFeatures,
} from '@frontend/zweb-internal-handlers';
