/*
 * Sends chat commands as POST requests under one sessions path and reads the ids out of the
 * answers. The methods share `post`, which adds the request config and headers, and those about an
 * existing thread build their path with `inThread`. Where the caller needs an id, `requireText`
 * throws if the answer has none, so a reply without it counts as a failed command.
 */
import { isRecord } from '@frontend/guards';
import { HttpMethod, zwebRequest } from '@frontend/zweb-request';
import { readField } from '../payload';
import type { OrvaxCommandClient } from './commandClient';
import { OrvaxCommandClientError } from './commandErrors';
import { createOrvaxRequestHeaders, resolveOrvaxZwebRequestConfig } from './requestOptions';

const SESSIONS_PATH = '/api/chat/sessions';

async function post(path: string, body: object): Promise<Record<string, unknown>> {
  const { data } = await zwebRequest<unknown>({
    path: `${SESSIONS_PATH}${path}`,
    config: resolveOrvaxZwebRequestConfig(),
    options: { method: HttpMethod.Post, body, headers: createOrvaxRequestHeaders() },
  });
  // An empty or odd answer becomes an empty record, so commands that need nothing from it succeed,
  // while `requireText` still throws for the others.
  return isRecord(data) ? data : {};
}

/**
 * Encoding keeps an id within one path segment: `a/b` with `messages` gives `/a%2Fb/messages`.
 */
const inThread = (threadId: string, command: string) =>
  `/${encodeURIComponent(threadId)}/${command}`;

function requireText(answer: Record<string, unknown>, name: string): string {
  const value = readField(answer, name);
  // An empty text is refused like a missing one, since no later command could name its run or
  // thread with it.
  if (typeof value === 'string' && value) return value;
  // Ids may come as numbers, and callers expect text, so 7 becomes `7`. Zero passes as well.
  if (typeof value === 'number') return String(value);
  throw new OrvaxCommandClientError(`The answer names no ${name}.`);
}

/** Sends the commands to the agent's backend. */
export const httpCommandClient: OrvaxCommandClient = {
  supportsRemoteCancel: true,

  async createSession(request) {
    const answer = await post('', request);
    const rejectedCapabilities = readField(answer, 'rejectedCapabilities');
    return {
      chatId: requireText(answer, 'chatId'),
      threadId: requireText(answer, 'threadId'),
      rejectedCapabilities: Array.isArray(rejectedCapabilities)
        ? rejectedCapabilities.filter((key) => typeof key === 'string')
        : undefined,
    };
  },

  // `threadId` is taken out for the path, and what remains is the body. The result repeats the
  // caller's own `chatId` and `threadId`; the run id alone comes from the answer.
  async sendMessage({ threadId, ...message }) {
    const answer = await post(inThread(threadId, 'messages'), message);
    return { runId: requireText(answer, 'runId'), chatId: message.chatId, threadId };
  },

  async sendToolResult({ threadId, ...answer }) {
    await post(inThread(threadId, 'tool-results'), answer);
  },

  async cancel({ threadId, ...run }) {
    await post(inThread(threadId, 'cancel'), run);
  },

  async resumeStream({ threadId, runId }) {
    return { runId: requireText(await post(inThread(threadId, 'resume'), { runId }), 'runId') };
  },
};
