import { operation, query } from '../operation';
import { selectResult } from '../selectors';

export const {
  getConversations,
  getConversationsCacheKeys,
  createGetConversationsQueryOptions,
  useGetConversations,
} = query(
  'getConversations',
  {
    module: 'apiFormatLegacy',
    method: 'GET',
    route: '/conversations',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getConversationsConversationIdMessages,
  getConversationsConversationIdMessagesCacheKeys,
  createGetConversationsConversationIdMessagesQueryOptions,
  useGetConversationsConversationIdMessages,
} = query(
  'getConversationsConversationIdMessages',
  {
    module: 'apiFormatLegacy',
    method: 'GET',
    route: '/conversations/{conversationId}/messages',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getChatLiveness,
  getChatLivenessCacheKeys,
  createGetChatLivenessQueryOptions,
  useGetChatLiveness,
} = query(
  'getChatLiveness',
  {
    module: 'apiFormatLegacy',
    method: 'GET',
    route: '/chat/liveness',
    query: ['conversationId', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  getSupportWaitTimes,
  getSupportWaitTimesCacheKeys,
  createGetSupportWaitTimesQueryOptions,
  useGetSupportWaitTimes,
} = query(
  'getSupportWaitTimes',
  {
    module: 'apiFormatLegacy',
    method: 'GET',
    route: '/support/wait-times',
    query: ['externalGroupId', 'preferred_asset_name'],
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  agentChatServiceListChats,
  agentChatServiceListChatsCacheKeys,
  createAgentChatServiceListChatsQueryOptions,
  useAgentChatServiceListChats,
} = query(
  'agentChatServiceListChats',
  {
    module: 'agentChatService',
    method: 'GET',
    route: '/chat/agent/chats',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  agentChatServiceGetChat,
  agentChatServiceGetChatCacheKeys,
  createAgentChatServiceGetChatQueryOptions,
  useAgentChatServiceGetChat,
} = query(
  'agentChatServiceGetChat',
  {
    module: 'agentChatService',
    method: 'GET',
    route: '/chat/agent/chats/{chatId}',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  consumerChatServiceListChats,
  consumerChatServiceListChatsCacheKeys,
  createConsumerChatServiceListChatsQueryOptions,
  useConsumerChatServiceListChats,
} = query(
  'consumerChatServiceListChats',
  {
    module: 'consumerChatService',
    method: 'GET',
    route: '/chat/consumer/chats',
    select: selectResult<unknown>,
  },
  'preview',
);

export const {
  consumerChatServiceGetChat,
  consumerChatServiceGetChatCacheKeys,
  createConsumerChatServiceGetChatQueryOptions,
  useConsumerChatServiceGetChat,
} = query(
  'consumerChatServiceGetChat',
  {
    module: 'consumerChatService',
    method: 'GET',
    route: '/chat/consumer/chats/{chatId}',
    select: selectResult<unknown>,
  },
  'preview',
);

/** Proves to the support desk who the customer is. */
export const { getSupportMessagingToken, getSupportMessagingTokenCacheKeys } = operation(
  'getSupportMessagingToken',
  {
    module: 'apiFormatLegacy',
    method: 'GET',
    route: '/support/messaging/token',
    select: selectResult<{ jwt?: string }>,
  },
);
