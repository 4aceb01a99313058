/*
 * Reads what the help screens show: conversations and their messages, chats with agents, waiting
 * times and account managers. A conversation's id from getConversations leads to its messages, and
 * the two chat services each pair a list with a single chat in the same way. Where a shape is
 * given, the exported types are derived from it, so a changed field changes both. The chat
 * services and getChatLiveness leave their results unknown, and callers must narrow them.
 */
import { operation, query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/**
 * Only id and status are required. A row must still draw when subject, preview or time is missing.
 */
const conversation = shape.record({
  id: shape.text,
  status: shape.oneOf<'open' | 'closed'>(),
  subject: shape.optional(shape.text),
  /** The newest message, whoever wrote it. */
  preview: shape.optional(shape.text),
  updated_at: shape.optional(shape.dateOrMs),
  unread_count: shape.optional(shape.number),
});
export type SupportConversation = TypeOf<typeof conversation>;

/**
 * The text lies two levels down and any level may be missing, so read it as content?.text?.text; a
 * picture then yields no text. The id is optional too, so it can't serve alone as a list key.
 */
const conversationMessage = shape.record({
  id: shape.optional(shape.text),
  author: shape.optional(
    shape.record({
      displayName: shape.optional(shape.text),
      type: shape.optional(shape.oneOf<'user' | 'business'>()),
    }),
  ),
  received: shape.optional(shape.dateOrMs),
  /** Pictures and files have no text. */
  content: shape.optional(
    shape.record({
      text: shape.optional(shape.record({ text: shape.optional(shape.text, 'none') }), 'none'),
    }),
    'none',
  ),
});
export type SupportConversationMessage = TypeOf<typeof conversationMessage>;

/**
 * The wait is in whole units of seconds, so 90 on "chat" means a minute and a half. Look entries
 * up by channel, not by position.
 */
const waitTime = shape.record({
  channel: shape.oneOf<'chat' | 'voice' | 'email'>(),
  seconds: shape.number,
});

/**
 * Without email or meeting_url a manager is still valid, so each way of contact has to be offered
 * separately.
 */
const accountManager = shape.record({
  id: shape.text,
  name: shape.text,
  email: shape.optional(shape.text),
  /** Where a meeting can be booked. */
  meeting_url: shape.optional(shape.text),
});
export type VipAccountManager = TypeOf<typeof accountManager>;

/**
 * The list sits under a conversations key, so callers read it from there and not from the result
 * itself.
 */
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
    select: resultOf(shape.record({ conversations: shape.list(conversation) })),
  },
  'preview',
);

/**
 * The messages are the whole result, with no key around them. The list is marked ordered, unlike
 * that of getConversations, since a conversation makes sense only in sequence. The braces in the
 * route name the parameter: "c7" gives /conversations/c7/messages.
 */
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
    select: resultOf(shape.ordered(shape.list(conversationMessage))),
  },
  'preview',
);

/**
 * Here conversationId travels in the query string, not in the path as it does for messages.
 */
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
    select: resultOf(shape.record({ wait_times: shape.list(waitTime) })),
  },
  'preview',
);

/**
 * The only query here that is declared without 'preview', and it belongs to the account module.
 */
export const {
  getVipAccountManagers,
  getVipAccountManagersCacheKeys,
  createGetVipAccountManagersQueryOptions,
  useGetVipAccountManagers,
} = query('getVipAccountManagers', {
  module: 'account',
  method: 'GET',
  route: '/vip/managers',
  query: ['preferred_asset_name'],
  select: resultOf(shape.record({ managers: shape.list(accountManager) })),
});

/**
 * Differs from consumerChatServiceListChats in module and route only; ids from one service belong
 * with that service's own GetChat.
 */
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

/**
 * The chatId fills the last part of the path, so it must be known before the call.
 */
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

/**
 * Counterpart of agentChatServiceGetChat under the consumer route, with the same chatId parameter.
 */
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
    select: resultOf(shape.record({ jwt: shape.optional(shape.text, 'none') })),
  },
);
