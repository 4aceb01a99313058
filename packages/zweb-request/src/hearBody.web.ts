import type { Patience } from './patience';

/** Gives the same answer, of whose body each piece is heard as it's read. */
export function hearBody(response: Response, { hear, stopTimer }: Patience): Response {
  hear();
  if (!response.body) return response;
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
