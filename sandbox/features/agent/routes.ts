/*
 * Serves the agent's chat over HTTP, as JSON commands by POST and as event streams, all under one
 * sessions path. Handlers find the thread of the calling account and work on the runs it keeps.
 * Sending a message returns the run's id while respond is still writing to that run; a stream
 * replays the run's events from the start and then follows it until it ends.
 */
import { HttpMethod } from '@frontend/zweb-request';
import type { FastifyInstance } from 'fastify';
import { checkAccess } from '../../core/access';
import type { CustomerCall } from '../../core/answer';
import { asList, asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import type { World } from '../../core/world';
import { EARLIER_TALK } from '../../seeds/realSize';
import { respond } from './respond';
import {
  beginRun,
  emit,
  endRun,
  findRun,
  findThread,
  interrupt,
  openThread,
  type Run,
  readRun,
  type Thread,
  takeAnswer,
} from './threads';

const SESSIONS_PATH = '/api/chat/sessions';
const LONGEST_MESSAGE = 10_000;

function readText({ body }: CustomerCall, name: string): string {
  const value = asRecord(body)[name];
  // Blank text is refused, but accepted text is returned untrimmed. A length of 10,000 still
  // passes, 10,001 doesn't.
  if (typeof value === 'string' && value.trim() && value.length <= LONGEST_MESSAGE) return value;
  throw new Refusal('Invalid arguments', { field: name });
}

/** Databases keep the fields of a record in an order of their own. */
const asStored = (result: Record<string, unknown>) =>
  JSON.stringify(Object.fromEntries(Object.entries(result).reverse()));

/** A request that the app sends again, having had no answer, gives the run that it began. */
function startRun(call: CustomerCall, thread: Thread, text: string, requestId: string): Run {
  const known = thread.runIds.get(requestId);
  if (known) return findRun(thread, known);
  // Has to come before beginRun: approvals that were still open are kept as rejected here, and
  // beginRun sends those results at the start of the new run. The other way round, the new run
  // would be ended too.
  interrupt(thread);
  const run = beginRun(thread);
  thread.runIds.set(requestId, run.id);
  // beginRun has already added its run, so a length of 1 means the first run of the thread.
  if (EARLIER_TALK.length > 0 && thread.runs.length === 1) {
    const messages = [...EARLIER_TALK, { id: requestId, role: 'user' as const, content: text }];
    emit(run, { type: 'MESSAGES_SNAPSHOT', messages });
  }
  // Not awaited, so the caller gets the run at once and can read it while the answer is being
  // written.
  respond(thread, run, call, text);
  return run;
}

const commands: Record<string, (call: CustomerCall) => object> = {
  ''(call) {
    const { tools } = asRecord(asRecord(call.body).capabilityManifest);
    // Only a plain true counts as present: { a: true, b: false, c: 'yes' } leaves b and c missing.
    const missing = Object.entries(asRecord(tools)).filter(([, isOn]) => isOn !== true);
    const { id, chatId } = openThread(
      call,
      readText(call, 'clientRequestId'),
      missing.map(([name]) => name),
    );
    return { chatId, threadId: id, rejectedCapabilities: [] };
  },
  '/:threadId/messages'(call) {
    const thread = findThread(call);
    const run = startRun(call, thread, readText(call, 'text'), readText(call, 'clientRequestId'));
    return { runId: run.id, chatId: thread.chatId, threadId: thread.id };
  },
  '/:threadId/tool-results'(call) {
    const { result, transportContent } = asRecord(call.body);
    // takeAnswer compares this text with the one it kept, so a repeated result must give the same
    // string. Here { a: 1, b: 2 } is stored with b before a, each time.
    const content =
      typeof transportContent === 'string' ? transportContent : asStored(asRecord(result));
    takeAnswer(findThread(call), readText(call, 'toolCallId'), { content, call });
    return {};
  },
  '/:threadId/cancel'(call) {
    const thread = findThread(call);
    // With no runs there is nothing to end, and findRun would answer 404. Without a runId the
    // latest run is meant, and ending one that is over changes nothing.
    if (thread.runs.length > 0) endRun(thread, findRun(thread, asRecord(call.body).runId));
    return {};
  },
  '/:threadId/resume': (call) => ({
    runId: findRun(findThread(call), asRecord(call.body).runId).id,
  }),
};

/** The event streams: a run that is read again, and one that is started and read at once. */
const streams: [HttpMethod, string, (call: CustomerCall) => Run][] = [
  [HttpMethod.Get, '/:threadId/stream', (call) => findRun(findThread(call), call.query.runId)],
  [
    HttpMethod.Post,
    '/:threadId/ag-ui',
    (call) => {
      // The runId serves as the request id, so sending it again attaches to the run it began. A
      // request without one gets a fresh id and starts a new run.
      const { messages, runId = newSecret(8) } = asRecord(call.body);
      const { content } = asRecord(
        asList(messages).findLast((one) => asRecord(one).role === 'user'),
      );
      return startRun(call, findThread(call), String(content ?? ''), String(runId));
    },
  ],
];

export function addAgentRoutes(server: FastifyInstance, world: World): void {
  const add = (
    method: HttpMethod,
    path: string,
    handle: (call: CustomerCall) => { type?: string; body: unknown },
  ) =>
    server.route({
      method,
      url: `${SESSIONS_PATH}${path}`,
      handler: async (request, reply) => {
        const query = asRecord(request.query);
        // The access check is evaluated before handle is called, so a call that it throws on never
        // reaches the command.
        const { type = 'application/json', body } = handle({
          ...checkAccess({ method, route: path }, world, request, query),
          world,
          path: request.params as Record<string, string>,
          query,
          body: request.body ?? {},
          request,
          reply,
        });
        return reply.header('cache-control', 'no-store').type(type).send(body);
      },
    });
  for (const [path, handle] of Object.entries(commands)) {
    add(HttpMethod.Post, path, (call) => ({ body: handle(call) }));
  }
  for (const [method, path, find] of streams) {
    add(method, path, (call) => ({ type: 'text/event-stream', body: readRun(find(call)) }));
  }
}
