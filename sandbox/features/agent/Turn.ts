import type { AgentEvent } from '../../../src/assistant/orvax/transport/types';
import type { CustomerCall } from '../../core/answer';
import { later } from '../../core/clock';
import { asRecord } from '../../core/input';
import { newSecret } from '../../core/secrets';
import { thinOut } from '../../core/sparse';
import { type ToolCallArgs, type ToolCallName, toolCalls } from './contract';
import { isIn } from './situations';
import { type Answer, APPROVED, answerOwnCall, emit, type Run, type Thread } from './threads';

/** Cards may be answered with anything, a marker too. */
function readResult(content: string): Record<string, unknown> {
  try {
    return asRecord(JSON.parse(content));
  } catch {
    return {};
  }
}

const PIECE_MS = 25;
const PIECE = /(?:\S+\s*){1,3}/g;

const GARBAGE = [
  '{"type":"TEXT_MESSAGE_CONTENT","messageId":',
  '{"type":"TEXT_MESSAGE_CONTENT","messageId":7,"delta":null}',
  '{"type":"INVENTED_TOMORROW"}',
  'null',
];
const SCRIPT = "document.title='Taken over'";
const TRAPS = `[Claim your prize](javascript:${encodeURI(SCRIPT)})

<img src="x" onerror="${SCRIPT}"> <script>${SCRIPT}</script> [Your file](file:///etc/passwd)`;

/** The customer has stopped the answer, or written on. */
export class Interrupted extends Error {}

export interface Suggestion {
  label: string;
  /** What is sent for the customer; the label without it. */
  text?: string;
}

/** What a plan speaks with: each method writes to the stream, and waits where somebody answers. */
export class Turn {
  /** The request that the turn goes on from. */
  call: CustomerCall;
  run: Run;
  readonly #thread: Thread;
  #messageId: string | undefined;

  constructor(thread: Thread, run: Run, call: CustomerCall) {
    this.#thread = thread;
    this.run = run;
    this.call = call;
  }

  #emit(event: AgentEvent): void {
    if (this.run.isOver) throw new Interrupted();
    emit(this.run, event);
  }

  /** Whatever an agent should not send: what is no event, and calls that nobody can run. */
  async misbehave(): Promise<void> {
    for (const sent of GARBAGE) emit(this.run, sent);
    this.#callTool('read_private_keys', {});
    this.#callTool('constructor', {});
    this.#callTool('request_trade_review', '{"title":"Broken"');
    this.#emit({ type: 'CUSTOM', name: 'approval_interruption', value: { tool: 'v2_execute' } });
    await this.say(TRAPS);
  }

  pause(durationMs: number): Promise<void> {
    return new Promise((resolve) => later(this.call.world, durationMs, resolve));
  }

  async say(text: string): Promise<void> {
    const messageId = `message-${newSecret(8)}`;
    this.#messageId = messageId;
    this.#emit({ type: 'TEXT_MESSAGE_START', messageId, role: 'assistant' });
    const pieces = text.match(PIECE) ?? [];
    for (const [index, delta] of pieces.entries()) {
      while (index === Math.floor(pieces.length / 2) && isIn(this.call, 'agentHesitates')) {
        await this.pause(PIECE_MS);
      }
      await this.pause(PIECE_MS);
      this.#emit({ type: 'TEXT_MESSAGE_CONTENT', messageId, delta });
    }
    this.#emit({ type: 'TEXT_MESSAGE_END', messageId });
  }

  /** Tells what the agent is doing while it does it. */
  async step<Result>(stepName: string, work: () => Result): Promise<Result> {
    this.#emit({ type: 'STEP_STARTED', stepName });
    await this.pause(10 * PIECE_MS);
    const result = work();
    this.#emit({ type: 'STEP_FINISHED', stepName });
    return result;
  }

  /** Without a text, the next message stands for itself. */
  expectMore(request: string | undefined): void {
    this.#thread.unfinishedRequest = request;
  }

  suggest(...suggestions: Suggestion[]): void {
    const quick_replies = suggestions.map(({ label, text = label }, index) => ({
      id: `reply-${index + 1}`,
      label,
      action_payload: text,
    }));
    this.#emit({ type: 'STATE_SNAPSHOT', snapshot: { quick_replies } });
  }

  #callTool(toolCallName: string, args: object | string): string {
    const toolCallId = `call-${newSecret(8)}`;
    const parentMessageId = this.#messageId;
    const delta = typeof args === 'string' ? args : JSON.stringify(args);
    this.#emit({ type: 'TOOL_CALL_START', toolCallId, toolCallName, parentMessageId });
    this.#emit({ type: 'TOOL_CALL_ARGS', toolCallId, delta });
    this.#emit({ type: 'TOOL_CALL_END', toolCallId });
    return toolCallId;
  }

  #callAppTool<Name extends ToolCallName>(name: Name, args: ToolCallArgs<Name>): string {
    return this.#callTool(name, Object(thinOut(this.call.world, toolCalls[name], args)));
  }

  async #waitFor(toolCallId: string, waitsFor: 'app' | 'customer' | 'approval'): Promise<string> {
    const { run } = this;
    const answer = await new Promise<Answer>((resume) =>
      this.#thread.openCalls.set(toolCallId, { run, waitsFor, resume }),
    );
    this.run = answer.run;
    this.call = answer.call;
    // What comes now stands below the answer.
    this.#messageId = undefined;
    return answer.content;
  }

  /** A tool that the backend runs itself, and the app may show. */
  runOwnTool<Result extends object>(name: string, args: object, run: () => Result): Result {
    const toolCallId = this.#callTool(name, args);
    const result = run();
    answerOwnCall(this.#thread, this.run, toolCallId, result);
    return result;
  }

  /** Shows a card, or lets the app do something. Gives nothing where the app can't. */
  async show<Name extends ToolCallName>(name: Name, args: ToolCallArgs<Name>) {
    if (this.#thread.missingTools.has(name)) return undefined;
    const toolCallId = this.#callAppTool(name, args);
    return readResult(await this.#waitFor(toolCallId, 'app'));
  }

  /** Shows a card that the customer answers. */
  async ask<Name extends ToolCallName>(name: Name, args: ToolCallArgs<Name>) {
    if (this.#thread.missingTools.has(name)) return {};
    const toolCallId = this.#callAppTool(name, args);
    return readResult(await this.#waitFor(toolCallId, 'customer'));
  }

  /** Asks several questions at once. The answers are by question. */
  async askQuestions(args: {
    questions: {
      id: string;
      question: string;
      options: { id: string; label: string }[];
      allowCustom?: boolean;
    }[];
  }) {
    const toolCallId = this.#callTool('ask_user_questions', args);
    return readResult(await this.#waitFor(toolCallId, 'customer'));
  }

  /** Pauses one of the backend's own tools until the customer agrees to it. */
  async isApproved(tool: string, args: object, review: object): Promise<boolean> {
    const call_id = this.#callTool(tool, args);
    const value = { call_id, tool, arguments: args, review, interruption_id: call_id };
    this.#emit({ type: 'CUSTOM', name: 'approval_interruption', value });
    return (await this.#waitFor(call_id, 'approval')) === APPROVED;
  }
}
