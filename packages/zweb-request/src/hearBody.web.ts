import type { Patience } from './patience';

/** Gives the same answer, of whose body each piece is heard as it's read. */
export function hearBody(response: Response, { hear, stopTimer }: Patience): Response {
  hear();
  // Some browsers give an answer that can't have a body an empty one, with which none can be made.
  if (!response.body || response.status === 204 || response.status === 205) return response;
  const pieces = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(piece, body) {
      hear();
      body.enqueue(piece);
    },
    flush: stopTimer,
  });
  const heard = new Response(response.body.pipeThrough(pieces), response);
  return Object.defineProperty(heard, 'url', { value: response.url });
}
