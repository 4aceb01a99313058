import type { NetworkRecord } from '../types';

/** Answers with these may have no body, not even an empty one. */
const WITHOUT_BODY = [204, 205, 304];

export function toResponse(url: string, { response }: NetworkRecord): Response {
  const { status, statusText, headers, body } = response;
  const answer = new Response(WITHOUT_BODY.includes(status) ? null : body, {
    status,
    statusText,
    headers,
  });
  // One that is made by hand has none, and error reports name it.
  Object.defineProperty(answer, 'url', { value: url });
  return answer;
}

export const createMissingAnswer = (method: string, url: string): Response =>
  new Response(
    JSON.stringify({ error: `No recording of ${method} ${url}`, code: 'REPLAY_NOT_RECORDED' }),
    { status: 404, statusText: 'Not Found', headers: { 'Content-Type': 'application/json' } },
  );
