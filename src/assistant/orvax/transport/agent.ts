import { getLogger } from '@frontend/logger';
import { Observable } from 'rxjs';
import { type Conversation, createConversationReducer } from './conversation';
import type { AgentEvent, AgentMessage, AgentRunInput, AgentState } from './types';

export interface AgentOptions {
  initialMessages?: readonly AgentMessage[];
  initialState?: AgentState;
  /** Logs the types of the events that arrive. */
  debug?: boolean;
}

export interface AgentSubscriber {
  /** Called once an event has been applied to the messages and the state. */
  onEvent: (event: AgentEvent) => void;
  /** Called after `onEvent`, once for all that arrived together, and for what was set. */
  onChange: () => void;
}

const logger = getLogger('orvax-agent');

/**
 * Holds one thread's messages and state, and applies the protocol's events to them.
 *
 * The protocol's own client isn't used for this: it ends the stream at the first event that it
 * can't read, refuses a run that goes on in the middle, and copies the conversation for each piece.
 */
export abstract class ProtocolAgent {
  threadId = '';
  #conversation: Conversation;
  #subscribers: readonly AgentSubscriber[] = [];
  #isChangeDue = false;
  readonly #debug: boolean;

  constructor({ initialMessages = [], initialState = {}, debug = false }: AgentOptions = {}) {
    this.#conversation = { messages: [...initialMessages], state: initialState };
    this.#debug = debug;
  }

  get messages(): readonly AgentMessage[] {
    return this.#conversation.messages;
  }

  get state(): AgentState {
    return this.#conversation.state;
  }

  /** Starts a run and gives its events. */
  abstract run(input: AgentRunInput): Observable<AgentEvent>;

  /** Gives the events of a run that was started elsewhere. */
  abstract connect(input: AgentRunInput): Observable<AgentEvent>;

  /** Waits for the next `connect` to be answered, and ends the wait for the one before. */
  abstract beginNextStreamAttach(): Promise<void>;

  abstract waitForNextStreamAttach(): Promise<void>;

  abortRun(): void {}

  setMessages(messages: readonly AgentMessage[]): void {
    this.#update({ ...this.#conversation, messages });
  }

  setState(state: AgentState): void {
    this.#update({ ...this.#conversation, state });
  }

  subscribe(subscriber: AgentSubscriber): () => void {
    this.#subscribers = [...this.#subscribers, subscriber];
    return () => {
      this.#subscribers = this.#subscribers.filter((other) => other !== subscriber);
    };
  }

  prepareRunInput(input: Partial<AgentRunInput> = {}): AgentRunInput {
    const { threadId, messages, state } = this;
    return { threadId, messages, state, tools: [], ...input };
  }

  /** Passes one stream's events on, each applied. `isRepeating` says that the run is known. */
  apply(events: Observable<AgentEvent>, { isRepeating = false } = {}): Observable<AgentEvent> {
    return new Observable((observer) => {
      const reduce = createConversationReducer({ isRepeating });
      return events.subscribe({
        next: (event) => {
          if (this.#debug) logger.debug(`Received ${event.type}`);
          this.#update(reduce(this.#conversation, event));
          for (const { onEvent } of this.#subscribers) onEvent(event);
          observer.next(event);
        },
        error: (error) => observer.error(error),
        complete: () => observer.complete(),
      });
    });
  }

  #update(next: Conversation): void {
    this.#conversation = next;
    if (this.#isChangeDue) return;
    this.#isChangeDue = true;
    queueMicrotask(() => {
      this.#isChangeDue = false;
      for (const { onChange } of this.#subscribers) onChange();
    });
  }
}
