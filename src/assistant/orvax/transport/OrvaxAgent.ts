/*
 * Sends runs to the chat backend or attaches to their streams, and gives back the answers as an
 * Observable of agent events. Both ways first abort the request before them and then share one
 * private method, which handles the timeouts, the decoding and the clean-up. A separate signal
 * tells a waiter when a stream has received its headers, and it is settled on failure too, so that
 * nobody waits for good. Stored events skip the network and are applied directly, slowed down to
 * look live.
 */
import { getLogger } from '@frontend/logger';
import type { Headers } from '@frontend/zweb-request';
import {
  concatMap,
  defer,
  delay,
  finalize,
  from,
  lastValueFrom,
  type Observable,
  of,
  tap,
} from 'rxjs';
import { abortWith, createOrvaxAbortError } from './abort';
import { type AgentOptions, ProtocolAgent } from './agent';
import { buildAbsoluteUrl, trimTrailingSlash } from './baseUrl';
import { decodeEventStream } from './decodeEventStream';
import { OrvaxSilenceError } from './errors';
import { createOrvaxZwebRequestOptions } from './requestOptions';
import { createStreamAttachSignal, type StreamAttachSignal } from './streamAttachSignal';
import { runStreamingHttpRequest } from './streamingRequest';
import type { AgentEvent, AgentRunInput } from './types';

export const DEFAULT_ORVAX_STREAM_INITIAL_RESPONSE_TIMEOUT_MS = 30_000;

const SILENCE_MESSAGE = 'Orvax stream fell silent.';
const DEFAULT_REPLAY_DELAY_MS = 8;
/**
 * The types that come in many small pieces. In a replay only these are held back, and the rest
 * pass without a wait.
 */
const PACED_EVENTS: readonly string[] = [
  'TEXT_MESSAGE_CONTENT',
  'REASONING_MESSAGE_CONTENT',
  'TOOL_CALL_ARGS',
];

export interface OrvaxAgentOptions extends AgentOptions {
  baseUrl: string;
  /** How long a request may wait for the headers of its answer, and then for each next word. */
  initialResponseTimeoutMs?: number;
  /**
   * Asked anew for each request, so headers that change over time are current. A name that the
   * agent sets itself can't be overridden from here.
   */
  getHeaders?: () => Promise<Headers>;
  buildRunPath?: (threadId: string) => string;
  buildStreamPath?: (threadId: string, runId?: string) => string;
}

/**
 * What differs between a run and a connect. The request is given as a function because its headers
 * are fetched only once somebody subscribes.
 */
interface StreamRequest {
  controller: AbortController;
  createRequestInit: () => Promise<RequestInit>;
  path: string;
  timeoutMessage: string;
  abortMessage: string;
  /**
   * Given by connect alone; a run has no waiter for its headers.
   */
  attachSignal?: StreamAttachSignal;
}

const logger = getLogger('orvax-agent');

/**
 * Encoded because an id may hold a slash: "a/b c" becomes "a%2Fb%20c" and stays one part of the
 * path.
 */
const getThreadPath = (threadId: string) => `/api/chat/sessions/${encodeURIComponent(threadId)}`;

/** Returns what cancels the timer. */
export function startOrvaxStreamTimeout({
  timeoutMs,
  message,
  onTimeout,
}: {
  timeoutMs: number;
  message: string;
  onTimeout: (error: Error) => void;
}): () => void {
  const timer = setTimeout(() => onTimeout(new OrvaxSilenceError(message)), timeoutMs);
  return () => clearTimeout(timer);
}

/** Reads the agent's answers from the backend, one request at a time. */
export class OrvaxAgent extends ProtocolAgent {
  readonly baseUrl: string;
  readonly #options: OrvaxAgentOptions;
  /**
   * Belongs to the newest request. It starts with one that no request uses, so that there is
   * something to abort from the beginning.
   */
  #controller = new AbortController();
  #pendingAttach: StreamAttachSignal | undefined;

  constructor(options: OrvaxAgentOptions) {
    super(options);
    this.baseUrl = trimTrailingSlash(options.baseUrl);
    this.#options = options;
  }

  run(input: AgentRunInput): Observable<AgentEvent> {
    // Runs when the method is called and not when its result is subscribed to, so merely calling
    // it ends the request before.
    const controller = this.#replaceController();
    const { buildRunPath = (threadId) => `${getThreadPath(threadId)}/ag-ui` } = this.#options;
    const path = buildRunPath(input.threadId);
    return this.#request({
      controller,
      path,
      createRequestInit: async () =>
        createOrvaxZwebRequestOptions({
          path,
          method: 'POST',
          body: JSON.stringify(input),
          signal: controller.signal,
          headers: await this.resolveHeaders({
            'Content-Type': 'application/json',
            Accept: 'text/event-stream',
          }),
        }),
      timeoutMessage: 'Orvax run request timed out waiting for initial response.',
      abortMessage: 'Orvax run request aborted.',
    });
  }

  connect(input: AgentRunInput): Observable<AgentEvent> {
    const controller = this.#replaceController();
    // Taken after the earlier request is aborted. A signal that was asked for beforehand and is
    // still open is used here, and that is how a waiter gets tied to this connection.
    const attachSignal = this.#ensurePendingStreamAttachSignal();
    const {
      buildStreamPath = (threadId, runId) =>
        `${getThreadPath(threadId)}/stream${runId ? `?runId=${encodeURIComponent(runId)}` : ''}`,
    } = this.#options;
    // With thread "t" and run "r" the default gives "/api/chat/sessions/t/stream?runId=r"; without
    // a run id the query is left off.
    const path = buildStreamPath(input.threadId, input.runId);
    return this.#request({
      controller,
      path,
      createRequestInit: () => this.createConnectRequestInit(path, controller.signal),
      timeoutMessage: 'Orvax stream attachment timed out waiting for initial response.',
      abortMessage: 'Orvax stream attachment aborted.',
      attachSignal,
    });
  }

  /** Resolves when the next `connect` receives its headers. */
  waitForNextStreamAttach(): Promise<void> {
    return this.#ensurePendingStreamAttachSignal().promise;
  }

  /** For a `connect` that replaces an earlier one, whose waiter must not take it for its own. */
  beginNextStreamAttach(): Promise<void> {
    // Without this, the open signal of the earlier connect would be handed out again, and the new
    // waiter would fail when that connect ends. Once rejected it counts as settled, so the next
    // line makes a new one.
    this.#pendingAttach?.reject(
      new Error('Orvax stream attachment was superseded by a newer connect.'),
    );
    return this.#ensurePendingStreamAttachSignal().promise;
  }

  /** Applies stored events as if they arrived now, at the pace of a live answer. */
  async replayEvents({
    threadId,
    events,
    delayMs = DEFAULT_REPLAY_DELAY_MS,
  }: {
    threadId: string;
    runId: string;
    events: readonly { event: AgentEvent }[];
    delayMs?: number;
  }): Promise<void> {
    this.threadId = threadId;
    const pace = Math.max(0, delayMs);
    // Takes up an event only when the one before is through, so the delays add up and the order
    // holds. At the default pace, 100 pieces of text take at least 800 ms.
    const paced = from(events).pipe(
      concatMap(({ event }) =>
        pace > 0 && PACED_EVENTS.includes(event.type) ? of(event).pipe(delay(pace)) : of(event),
      ),
    );
    try {
      // The default value is for a replay that yields nothing, which lastValueFrom would otherwise
      // turn into an error.
      await lastValueFrom(this.apply(paced), { defaultValue: undefined });
    } catch (failure) {
      throw failure instanceof Error ? failure : new Error('Orvax replay events failed.');
    }
  }

  override abortRun(): void {
    // A waiter may be there before any connect, and then no request would ever settle its signal.
    // Clearing it lets the next connect start with a new one.
    this.#pendingAttach?.reject(createOrvaxAbortError('Orvax stream attachment aborted.'));
    this.#pendingAttach = undefined;
    abortWith(this.#controller, createOrvaxAbortError('Orvax request aborted.'));
  }

  async resolveHeaders(fixed: Headers): Promise<Headers> {
    // Header names don't depend on case but object keys do. A plain spread would keep both
    // "accept" and "Accept", so the names are compared in lower case and the fixed one stays.
    const fixedNames = Object.keys(fixed).map((name) => name.toLowerCase());
    const custom = Object.entries((await this.#options.getHeaders?.()) ?? {});
    const others = custom.filter(([name]) => !fixedNames.includes(name.toLowerCase()));
    return { ...Object.fromEntries(others), ...fixed };
  }

  async createConnectRequestInit(path: string, signal: AbortSignal): Promise<RequestInit> {
    const headers = await this.resolveHeaders({ Accept: 'text/event-stream' });
    return createOrvaxZwebRequestOptions({ path, method: 'GET', signal, headers });
  }

  #replaceController(): AbortController {
    abortWith(this.#controller, createOrvaxAbortError('Orvax request aborted.'));
    this.#controller = new AbortController();
    return this.#controller;
  }

  #ensurePendingStreamAttachSignal(): StreamAttachSignal {
    // An open signal is shared, so it doesn't matter whether the waiter or connect comes first. A
    // settled one tells of an earlier connection and is replaced.
    if (!this.#pendingAttach || this.#pendingAttach.settled()) {
      this.#pendingAttach = createStreamAttachSignal();
    }
    return this.#pendingAttach;
  }

  #request(request: StreamRequest): Observable<AgentEvent> {
    const { controller, attachSignal, abortMessage, timeoutMessage } = request;
    // Puts the start of the timer off until somebody subscribes. Fetching the headers for the
    // request then counts towards the limit too.
    return defer(() => {
      const startTimeout = (message: string) =>
        startOrvaxStreamTimeout({
          timeoutMs:
            this.#options.initialResponseTimeoutMs ??
            DEFAULT_ORVAX_STREAM_INITIAL_RESPONSE_TIMEOUT_MS,
          message,
          onTimeout(error) {
            // Before the abort, which ends the stream and would reject the waiter with the general
            // abort message. The first rejection stands, so the waiter learns of the timeout.
            attachSignal?.reject(error);
            abortWith(controller, error);
          },
        });
      let cancelTimeout = startTimeout(timeoutMessage);
      const answer = defer(request.createRequestInit).pipe(
        concatMap((init) =>
          runStreamingHttpRequest(buildAbsoluteUrl(this.baseUrl, request.path), init),
        ),
        tap({
          next(event) {
            // A connection can die without an error. A heartbeat is a word too.
            cancelTimeout();
            // From the first event on, the limit applies to the gap between events and no longer
            // to the whole wait, so a long answer may go on as long as it keeps moving.
            cancelTimeout = startTimeout(SILENCE_MESSAGE);
            // The waiter is told when the headers arrive, before there is any text.
            if (event.type === 'headers') attachSignal?.resolve();
          },
          error: (error) => attachSignal?.reject(error),
        }),
        finalize(() => cancelTimeout()),
      );
      // A part that can't be read is logged and left out, and the stream goes on.
      return decodeEventStream(answer, (error) =>
        logger.warn('Left out a part of the answer', { error }),
      );
    }).pipe(
      finalize(() => {
        // Reached when the stream completes, when it fails and when its reader unsubscribes. In
        // the last case the abort is what lets go of the connection. A waiter whose stream ended
        // before its headers is rejected here, while one already settled is left alone.
        const error = createOrvaxAbortError(abortMessage);
        abortWith(controller, error);
        if (attachSignal && !attachSignal.settled()) attachSignal.reject(error);
      }),
    );
  }
}
