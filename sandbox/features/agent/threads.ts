import { PassThrough } from 'node:stream';
import type { AgentEvent } from '../../../src/assistant/orvax/transport/types';
import type { CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';

export const APPROVED = '__TOOL_APPROVAL__:APPROVED';
const REJECTED = '__TOOL_APPROVAL__:REJECTED';

/** Text stands for what is no event at all. */
type Sent = AgentEvent | string;

/** One answer of the agent. All that it sent is kept, and sent again to whoever attaches. */
export interface Run {
  id: string;
  events: Sent[];
  isOver: boolean;
  /** How many turns write to it; the run ends with the last. */
  turns: number;
  readers: Set<PassThrough>;
}

export interface Answer {
  content: string;
  /** The request that brought it. */
  call: CustomerCall;
  /** In which the agent goes on. */
  run: Run;
}

interface OpenCall {
  run: Run;
  /** Who has to answer: the app by itself, or the customer, who may take their time. */
  waitsFor: 'app' | 'customer' | 'approval';
  resume: (answer: Answer) => void;
}

export interface Thread {
  id: string;
  chatId: string;
  accountId: string;
  /** The tools that the app can't run. */
  missingTools: ReadonlySet<string>;
  runs: Run[];
  /** By the app's id of the request, so that a request sent twice acts once. */
  runIds: Map<string, string>;
  openCalls: Map<string, OpenCall>;
  /** What each tool call was answered with. */
  results: Map<string, string>;
  /** Answers that came since the last run began, which the app may not have heard of. */
  recentResults: Set<string>;
  /** What the customer wanted when the agent asked for more, which they may also write. */
  unfinishedRequest?: string;
}

const threadsState = worldState(() => new Map<string, Thread>());
const sessionsState = worldState(() => new Map<string, Thread>());

export function openThread(
  { world, customer }: CustomerCall,
  requestId: string,
  missingTools: Iterable<string> = [],
): Thread {
  const { accountId } = customer;
  const key = `${accountId}:${requestId}`;
  const known = sessionsState(world).get(key);
  if (known) return known;
  const thread: Thread = {
    id: `thread-${newSecret(8)}`,
    chatId: `chat-${newSecret(8)}`,
    accountId,
    missingTools: new Set(missingTools),
    runs: [],
    runIds: new Map(),
    openCalls: new Map(),
    results: new Map(),
    recentResults: new Set(),
  };
  sessionsState(world).set(key, thread);
  threadsState(world).set(thread.id, thread);
  return thread;
}

export function findThread({ world, customer, path }: CustomerCall): Thread {
  const thread = threadsState(world).get(String(path.threadId));
  if (thread?.accountId !== customer.accountId) {
    throw new Refusal('Unknown thread', { status: 404 });
  }
  return thread;
}

export function findRun(thread: Thread, id: unknown): Run {
  const run = id ? thread.runs.find((candidate) => candidate.id === id) : thread.runs.at(-1);
  if (!run) throw new Refusal('Unknown run', { status: 404 });
  return run;
}

const toText = (sent: Sent) =>
  `data: ${typeof sent === 'string' ? sent : JSON.stringify(sent)}\n\n`;

export function emit(run: Run, event: Sent): void {
  run.events.push(event);
  for (const reader of run.readers) reader.write(toText(event));
}

/** The run from its start, and then what comes. */
export function readRun(run: Run): PassThrough {
  const reader = new PassThrough();
  for (const event of run.events) reader.write(toText(event));
  if (run.isOver) return reader.end();
  run.readers.add(reader);
  reader.on('close', () => run.readers.delete(reader));
  return reader;
}

export function cutStreams(world: World): void {
  for (const { runs } of threadsState(world).values()) {
    for (const reader of runs.flatMap(({ readers }) => [...readers])) reader.destroy();
  }
}

/** As a backend does with old conversations. */
export function dropThreads(world: World): void {
  cutStreams(world);
  threadsState(world).clear();
  sessionsState(world).clear();
}

export function endRun(thread: Thread, run: Run, failure?: string): void {
  if (run.isOver) return;
  emit(
    run,
    failure === undefined
      ? { type: 'RUN_FINISHED', threadId: thread.id, runId: run.id }
      : { type: 'RUN_ERROR', message: failure },
  );
  run.isOver = true;
  for (const reader of run.readers) reader.end();
  // What the customer was asked can still be answered; the rest of the agent's plan is dropped.
  for (const [id, call] of thread.openCalls) {
    if (call.run === run && call.waitsFor === 'app') thread.openCalls.delete(id);
  }
}

export function leaveRun(thread: Thread, run: Run): void {
  run.turns -= 1;
  if (run.turns <= 0) endRun(thread, run);
}

const emitResult = ({ results }: Thread, run: Run, toolCallId: string) =>
  emit(run, {
    type: 'TOOL_CALL_RESULT',
    messageId: `result-${toolCallId}`,
    toolCallId,
    role: 'tool',
    content: results.get(toolCallId) ?? '',
  });

export function beginRun(thread: Thread, id = `run-${newSecret(8)}`): Run {
  const run: Run = { id, events: [], isOver: false, turns: 1, readers: new Set() };
  thread.runs.push(run);
  emit(run, { type: 'RUN_STARTED', threadId: thread.id, runId: id });
  for (const toolCallId of thread.recentResults) emitResult(thread, run, toolCallId);
  thread.recentResults.clear();
  return run;
}

function keepResult(thread: Thread, toolCallId: string, content: string): void {
  thread.results.set(toolCallId, content);
  thread.recentResults.add(toolCallId);
  thread.openCalls.delete(toolCallId);
}

/** Whoever writes on instead of answering doesn't want the trade. */
export function interrupt(thread: Thread): void {
  for (const run of thread.runs) endRun(thread, run);
  for (const [id, { waitsFor }] of thread.openCalls) {
    if (waitsFor === 'approval') keepResult(thread, id, REJECTED);
  }
}

/** For a tool that the backend runs itself. */
export function answerOwnCall(thread: Thread, run: Run, toolCallId: string, result: object): void {
  thread.results.set(toolCallId, JSON.stringify(result));
  emitResult(thread, run, toolCallId);
}

/** The first answer stands. The same one again changes nothing, and is confirmed again. */
export function takeAnswer(
  thread: Thread,
  toolCallId: string,
  { content, call }: Omit<Answer, 'run'>,
): void {
  const open = thread.openCalls.get(toolCallId);
  const known = thread.results.get(toolCallId);
  if (known !== undefined && known !== content) {
    throw new Refusal('Already answered', { status: 409, field: 'toolCallId' });
  }
  keepResult(thread, toolCallId, content);
  const last = thread.runs.at(-1);
  const isLive = last !== undefined && !last.isOver;
  const run = isLive ? last : beginRun(thread);
  if (isLive) {
    run.turns += 1;
    emitResult(thread, run, toolCallId);
  }
  if (!open) {
    leaveRun(thread, run);
    return;
  }
  // The turn takes the place that was made for it, and gives up the one in which it waited.
  if (!open.run.isOver) leaveRun(thread, open.run);
  open.resume({ content, call, run });
}
