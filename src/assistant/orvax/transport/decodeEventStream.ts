/*
 * Turns the raw bytes of an HTTP event stream into typed agent events. Chunks are decoded to text
 * and fed to the parser, whose callback parses the data of an event as JSON and has
 * `readAgentEvent` check it. Header events are passed over, and the end or failure of the source
 * is handed on as it is.
 */
import { createParser } from 'eventsource-parser';
import { Observable } from 'rxjs';
import { OrvaxStreamEnvelopeError } from './errors';
import { readAgentEvent } from './readEvents';
import type { HttpStreamEvent } from './streamingRequest';
import type { AgentEvent } from './types';

function parseJson(text: string): unknown {
  try {
    // Broken JSON becomes `undefined`, which `readAgentEvent` refuses, so it ends in `onUnusable`
    // instead of throwing inside the parser.
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** What can't be read is told to `onUnusable` and left out: the answer goes on without it. */
export function decodeEventStream(
  source: Observable<HttpStreamEvent>,
  onUnusable: (error: OrvaxStreamEnvelopeError) => void,
): Observable<AgentEvent> {
  return new Observable((observer) => {
    const decoder = new TextDecoder();
    const parser = createParser({
      onEvent({ data }) {
        const event = readAgentEvent(parseJson(data));
        if (event) observer.next(event);
        else onUnusable(new OrvaxStreamEnvelopeError('An event cannot be used.', data));
      },
    });
    return source.subscribe({
      next(event) {
        // A character of several bytes can be split between two chunks. With `stream: true` the
        // decoder holds the first bytes back until the rest arrives, so one decoder must serve the
        // whole subscription.
        if (event.type === 'data') parser.feed(decoder.decode(event.data, { stream: true }));
      },
      error: (error) => observer.error(error),
      complete: () => observer.complete(),
    });
  });
}
