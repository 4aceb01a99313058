/*
 * Answers what the app asks about support: messaging token, features, conversations, waiting times
 * and account managers. The customer's situations decide the tier and so the features.
 * Conversations are kept by the desk module and looked up here under the caller's own account,
 * then turned into the form that the client expects.
 */
import {
  getConversations,
  getConversationsConversationIdMessages,
  getSupportMessagingToken,
  getSupportWaitTimes,
  getVipAccountManagers,
  readUserFeatures,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts } from '../../core/input';
import { issueToken } from '../../core/signedTokens';
import { isIn as isAccountIn } from '../account/situations';
import { conversationsOf, describe, findConversation, toWire } from './desk';
import { isIn } from './situations';

const TOKEN_SECONDS = 600;

/**
 * The vip situation is asked first, so a customer who also has prioritySupport is still vip; with
 * neither, the tier is s.
 */
function tierOf(call: CustomerCall) {
  if (isAccountIn(call, 'vip')) return 'vip';
  return isIn(call, 'prioritySupport') ? 'xl' : 's';
}

/** Whoever pays more waits less. */
const MINUTES: Record<string, { chat: number; voice: number }> = {
  vip: { chat: 1, voice: 1 },
  xl: { chat: 3, voice: 5 },
  s: { chat: 9, voice: 20 },
};

/**
 * Email is offered to everybody, while chat and voice go away for supportByEmailOnly. With that
 * and prioritySupport, a customer has support.xl and contact-us.email, but no other contact-us
 * feature.
 */
function featuresOf(call: CustomerCall): string[] {
  const tier = tierOf(call);
  return [
    `support.${tier}`,
    'contact-us.email',
    ...(isIn(call, 'supportByEmailOnly') ? [] : ['contact-us.chat', 'contact-us.voice']),
    ...(isAccountIn(call, 'scamVictim') ? ['limited-account.0001'] : []),
  ];
}

/** "support.*" asks for the whole group. */
const isAskedFor = (feature: string, keys: string[]) =>
  keys.length === 0 ||
  keys.some((key) => (key.endsWith('.*') ? feature.startsWith(key.slice(0, -1)) : feature === key));

/**
 * For the features, an empty list of keys gives them all, while the key support.* is cut to its
 * prefix and fits support.vip but not contact-us.chat.
 */
export const supportAnswers = [
  answer(getSupportMessagingToken, ({ world, customer }) => ({
    jwt: issueToken(world, { external_id: customer.accountId }, TOKEN_SECONDS),
  })),
  answer(readUserFeatures, (call) => ({
    features: featuresOf(call).filter((feature) => isAskedFor(feature, asTexts(call.query.keys))),
  })),
  answer(getConversations, ({ world, customer }) => ({
    conversations: conversationsOf(world, customer.accountId).map(describe),
  })),
  answer(getConversationsConversationIdMessages, ({ world, customer, path }) =>
    findConversation(world, customer.accountId, path.conversationId ?? '').messages.map(toWire),
  ),
  answer(getSupportWaitTimes, ({ query }) => {
    // The tier comes from the query, not from the customer. One that the table lacks gets the
    // times of s, 9 and 20 minutes, sent as 540 and 1200 seconds.
    const { chat, voice } = MINUTES[String(query.externalGroupId)] ?? { chat: 9, voice: 20 };
    return {
      wait_times: [
        { channel: 'chat' as const, seconds: chat * 60 },
        { channel: 'voice' as const, seconds: voice * 60 },
      ],
    };
  }),
  answer(getVipAccountManagers, (call) => ({
    managers: isAccountIn(call, 'vip')
      ? [
          {
            id: 'amelia',
            name: 'Amelia Brandt',
            email: 'amelia.brandt@vorlan.example',
            meeting_url: `${call.request.protocol}://${call.request.host}/sandbox/meetings/amelia`,
          },
        ]
      : [],
  })),
];
