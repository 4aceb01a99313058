import type { Subscription } from 'rxjs';
import type { ProtocolAgent } from './agent';
import type { AgentEvent, AgentMessage, AgentRunInput, AgentState } from './types';

export interface OrvaxTransportListener {
  onEvent: (event: AgentEvent) => void;
  /** Called after `onEvent`, once for all that arrived together, and for what was set. */
  onChange: () => void;
  /** The attached stream has ended by itself, with its failure if it had one. */
  onClose: (error?: unknown) => void;
}

export interface OrvaxConnectInput extends AgentRunInput {
  /** Whether a part of this run's answer is held already. */
  isRepeating?: boolean;
}

/** Keeps at most one stream attached to the agent, and tells the runtime what arrives on it. */
export class OrvaxAgentTransport {
  readonly #agent: ProtocolAgent;
  readonly #unsubscribers = new Set<() => void>();
  #listeners: readonly OrvaxTransportListener[] = [];
  #stream: Subscription | undefined;
  #isDestroyed = false;

  constructor(agent: ProtocolAgent) {
    this.#agent = agent;
  }

  get snapshot(): { messages: readonly AgentMessage[]; state: AgentState } {
    return { messages: this.#agent.messages, state: this.#agent.state };
  }

  setMessages(messages: readonly AgentMessage[]): void {
    this.#agent.setMessages(messages);
  }

  setState(state: AgentState): void {
    this.#agent.setState(state);
  }

  subscribe(listener: OrvaxTransportListener): () => void {
    this.#listeners = [...this.#listeners, listener];
    const unsubscribeFromAgent = this.#agent.subscribe(listener);
    const unsubscribe = () => {
      this.#listeners = this.#listeners.filter((other) => other !== listener);
      unsubscribeFromAgent();
      this.#unsubscribers.delete(unsubscribe);
    };
    this.#unsubscribers.add(unsubscribe);
    return unsubscribe;
  }

  /**
   * Ends when the stream is attached, not when it is over. False if it has been replaced, stopped
   * or closed by then.
   */
  async connect({ isRepeating, ...input }: OrvaxConnectInput): Promise<boolean> {
    // Whoever waited for a command may come here after the screen is gone.
    if (this.#isDestroyed) return false;
    this.#stream?.unsubscribe();
    const attached = this.#agent.beginNextStreamAttach();
    // A stream that never was attached fails by this promise alone.
    const close = (error?: unknown) => {
      attached.then(
        () => {
          if (this.#stream !== stream) return;
          this.#stream = undefined;
          for (const { onClose } of this.#listeners) onClose(error);
        },
        () => {},
      );
    };
    this.#agent.threadId = input.threadId;
    const events = this.#agent.apply(this.#agent.connect(input), { isRepeating });
    const stream = events.subscribe({ error: close, complete: close });
    this.#stream = stream;
    try {
      await attached;
    } catch (failure) {
      if (this.#stream === stream) throw failure;
    }
    return this.#stream === stream;
  }

  /** Stops reading at once, and is told to nobody. */
  abort(): void {
    this.#stream?.unsubscribe();
    this.#stream = undefined;
    this.#agent.abortRun();
  }

  async disconnect(): Promise<void> {
    this.abort();
  }

  destroy(): void {
    this.#isDestroyed = true;
    this.abort();
    for (const unsubscribe of [...this.#unsubscribers]) unsubscribe();
  }
}
