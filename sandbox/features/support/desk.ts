/*
 * Keeps each customer's support conversations and plays the agent who answers them. An account's
 * list is made from seeds when first asked for, and is changed in place from then on. A customer's
 * message is stored at once; two timers then show the agent typing and write an answer picked by
 * shared words. Taking a message, or writing to the customer unasked, moves that conversation to
 * the front, and this order decides which open one is gone on with.
 */
import type {
  SupportConversation,
  SupportConversationMessage,
} from '@frontend/zweb-internal-handlers';
import { supportArticles } from '../../content/seeds/supportArticles';
import { later } from '../../core/clock';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { type PastConversation, pastConversations } from './seeds';

const READING_MS = 800;
const TYPING_MS = 1200;
const DAY_MS = 86_400_000;
const AGENT = 'Maya from Vorlan';

interface Message {
  id: string;
  isAgents: boolean;
  text: string;
  at: number;
}

interface Conversation {
  id: string;
  messages: Message[];
  isClosed: boolean;
  isAgentTyping: boolean;
  unreadCount: number;
}

/**
 * A customer's message can bring its own id, by which takeMessage knows a repeat; otherwise one is
 * made. Only the agent's messages add to the unread count.
 */
function write(
  world: World,
  conversation: Conversation,
  isAgents: boolean,
  text: string,
  id = newSecret(6),
) {
  conversation.messages.push({ id, isAgents, text, at: world.now() });
  if (isAgents) conversation.unreadCount += 1;
}

/**
 * Lines alternate, beginning with the customer, and stand 150 seconds apart, so the third comes
 * five minutes after the first. Times count from the world's start, so they don't move as its
 * clock goes on.
 */
const fromSeed = (world: World, { daysAgo, isClosed, lines }: PastConversation): Conversation => ({
  id: newSecret(8),
  isClosed,
  isAgentTyping: false,
  unreadCount: 0,
  messages: lines.map((text, index) => ({
    id: newSecret(6),
    isAgents: index % 2 === 1,
    text,
    at: world.startedAt - daysAgo * DAY_MS + index * 150_000,
  })),
});

const conversationsState = worldState(() => new Map<string, Conversation[]>());

/** Of one customer, the latest first. */
export function conversationsOf(world: World, accountId: string): Conversation[] {
  const all = conversationsState(world);
  const known =
    all.get(accountId) ??
    pastConversations(accountId).map((conversation) => fromSeed(world, conversation));
  // Seeding makes new ids each time, so the list must be stored for a later lookup to find the ids
  // already given out.
  all.set(accountId, known);
  return known;
}

const lastTimeOf = ({ messages }: Conversation) => messages.at(-1)?.at ?? 0;

/**
 * The subject is the first thing that the customer wrote, or the agent's name where only the agent
 * has written.
 */
export const describe = (conversation: Conversation): SupportConversation => ({
  id: conversation.id,
  status: conversation.isClosed ? 'closed' : 'open',
  subject: conversation.messages.find(({ isAgents }) => !isAgents)?.text ?? AGENT,
  preview: conversation.messages.at(-1)?.text,
  updated_at: new Date(lastTimeOf(conversation)).toISOString(),
  unread_count: conversation.unreadCount,
});

export const toWire = ({ id, isAgents, text, at }: Message) =>
  ({
    id,
    author: { displayName: isAgents ? AGENT : 'You', type: isAgents ? 'business' : 'user' },
    received: new Date(at).toISOString(),
    content: { text: { text } },
  }) satisfies SupportConversationMessage;

export function findConversation(world: World, accountId: string, id: string): Conversation {
  const found = conversationsOf(world, accountId).find((conversation) => conversation.id === id);
  if (!found) throw new Refusal('Not found', { status: 404 });
  return found;
}

/**
 * Keeps words of four letters or more, without a closing s, so that singular and plural agree: "My
 * stocks" gives just "stock". A text without such words gives an empty set.
 */
const wordsOf = (text: string) =>
  new Set(
    text
      .toLowerCase()
      .match(/\p{L}{4,}/gu)
      ?.map((word) => word.replace(/s$/, '')),
  );

/**
 * Goes through wordsOf as well, since a question's words are cut the same way: "does" becomes
 * "doe" in both.
 */
const SMALL_WORDS = wordsOf('what when where does have with your that this from they been');

/** The help centre's short answer that shares the most words with the question. */
function findAnswer(question: string): string | undefined {
  const asked = wordsOf(question);
  const ranked = supportArticles.map(({ title, summary }) => ({
    text: `${summary} You can read more under “${title}” in Support.`,
    score: [...wordsOf(`${title} ${summary}`)].filter(
      (word) => asked.has(word) && !SMALL_WORDS.has(word),
    ).length,
  }));
  // The sort is stable, so of two articles with equal scores the earlier one wins. A best score of
  // 0 gives no answer, and the caller falls back on a general question.
  const best = ranked.toSorted((one, other) => other.score - one.score)[0];
  return best && best.score > 0 ? best.text : undefined;
}

const THANKS = /\b(thanks|thank you|solved|that helps)\b/i;

function answerCustomer(world: World, conversation: Conversation, question: string): void {
  conversation.isAgentTyping = false;
  // Thanks anywhere in the text closes the conversation, and the rest of the message isn't
  // answered.
  if (THANKS.test(question)) {
    write(world, conversation, true, 'You’re welcome! I close this conversation now.');
    conversation.isClosed = true;
    return;
  }
  // Looked up before the answer is written, which would itself count as the agent's. Maya
  // introduces herself only where the agent hasn't written yet.
  const isFirst = !conversation.messages.some(({ isAgents }) => isAgents);
  const answer =
    findAnswer(question) ??
    'I’d like to look into this with you. What were you about to do, and what did the app say?';
  write(world, conversation, true, isFirst ? `Hi, I’m Maya. ${answer}` : answer);
}

/** "new" begins a conversation, "last" goes on with the open one where there is one. */
export function takeMessage(
  world: World,
  accountId: string,
  id: string,
  text: string,
  messageId?: string,
) {
  const all = conversationsOf(world, accountId);
  // A message sent again under the same id gives back its conversation, without being written
  // twice or starting the timers again.
  const taken = all.find(({ messages }) => messages.some((message) => message.id === messageId));
  if (taken) return taken;
  // The list has the latest first, so this is the latest open one. When all are closed, "last"
  // begins a new conversation, while a closed one asked for by its id is refused below.
  const open = id === 'last' ? all.find(({ isClosed }) => !isClosed) : undefined;
  const conversation: Conversation =
    open ??
    (id === 'new' || id === 'last'
      ? { id: newSecret(8), messages: [], isClosed: false, isAgentTyping: false, unreadCount: 0 }
      : findConversation(world, accountId, id));
  if (conversation.isClosed) throw new Refusal('Conversation closed', { status: 409 });
  write(world, conversation, false, text, messageId);
  // The state holds this very array, so it is refilled and not replaced. The filter runs before
  // splice empties it: from A, B, C, a message in C gives C, A, B, and a new D gives D, A, B, C.
  all.splice(0, all.length, conversation, ...all.filter((other) => other !== conversation));
  // Typing shows after 800 ms and the answer comes at 2000 ms. Each message has its own timers, so
  // two sent in a row get an answer each.
  later(world, READING_MS, () => {
    conversation.isAgentTyping = true;
    later(world, TYPING_MS, () => answerCustomer(world, conversation, text));
  });
  return conversation;
}

/** The agent writes by themselves, in the open conversation or in a new one. */
export function writeToCustomer(world: World, accountId: string, text: string): void {
  const all = conversationsOf(world, accountId);
  // A closed conversation is never reopened here: without an open one, a new one begins with the
  // agent's message.
  const open = all.find(({ isClosed }) => !isClosed) ?? {
    id: newSecret(8),
    messages: [],
    isClosed: false,
    isAgentTyping: false,
    unreadCount: 0,
  };
  write(world, open, true, text);
  all.splice(0, all.length, open, ...all.filter((other) => other !== open));
}

/** As the desk's library tells it. */
export const countUnread = (world: World, accountId: string) => {
  const all = conversationsOf(world, accountId);
  // An answer is due when the last word in an open conversation is the customer's; closed ones
  // still count towards the unread sum.
  return {
    unreadCount: all.reduce((sum, { unreadCount }) => sum + unreadCount, 0),
    isAnswerDue: all.some(({ isClosed, messages }) => !isClosed && !messages.at(-1)?.isAgents),
  };
};
