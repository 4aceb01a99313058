import { type Observable, Subject } from 'rxjs';
import { ProtocolAgent } from '../transport/agent';
import { createStreamAttachSignal } from '../transport/streamAttachSignal';
import type { AgentEvent } from '../transport/types';
import type { ScriptedScenario } from './types';

/** An agent whose events come from a script in place of a backend. */
export class ScriptedOrvaxAgent extends ProtocolAgent {
  #stream = new Subject<AgentEvent>();
  #attach = createStreamAttachSignal();

  constructor({
    initialMessages,
    initialState,
  }: Pick<ScriptedScenario, 'initialMessages' | 'initialState'> = {}) {
    super({ initialMessages, initialState });
  }

  #replaceStream(): Subject<AgentEvent> {
    const replaced = this.#stream;
    this.#stream = new Subject();
    return replaced;
  }

  run(): Observable<AgentEvent> {
    this.#replaceStream();
    return this.#stream;
  }

  connect(): Observable<AgentEvent> {
    this.#replaceStream();
    this.#attach.resolve();
    this.#attach = createStreamAttachSignal();
    return this.#stream;
  }

  waitForNextStreamAttach(): Promise<void> {
    return this.#attach.promise;
  }

  beginNextStreamAttach(): Promise<void> {
    this.#attach.reject(new Error('Orvax stream attachment was superseded by a newer connect.'));
    this.#attach = createStreamAttachSignal();
    return this.#attach.promise;
  }

  emit(event: AgentEvent): void {
    this.#stream.next(event);
  }

  fail(error: unknown): void {
    this.#replaceStream().error(error);
  }

  complete(): void {
    this.#replaceStream().complete();
  }
}
