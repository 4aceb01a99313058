/*
 * Records the app's fetch calls and sockets while a run is set, and uploads each answer under a
 * key made of the request and its call number. A request is counted as it leaves, passed on, and
 * its answer copied to an upload that runs in the background. Sockets go through the same counting
 * and upload, with their whole event list as the body. The state is shared by the module, so there
 * is one recording at a time, and the stop must be awaited before the next start.
 */
import { getLogger } from '@frontend/logger';
import { readLaunchArguments } from '../../platform';
import { storeNetworkRecord } from '../recordingStore';
import { type NetworkRecord, type RecordedEvent, type RunIdentity, SOCKET_METHOD } from '../types';
import {
  type CallCounts,
  clearCallCountsFromStorage,
  countCall,
  initializeCallCounts,
  saveCallCountsToStorage,
} from '../utils/callCounts';
import { createFetchInterceptor } from '../utils/createFetchInterceptor';
import { readRequestBody } from '../utils/readRequestBody';
import { defaultGetRequestKey, type GetRequestKey, type KeyedRequest } from '../utils/requestKeys';
import { maskSecrets } from './maskSecrets';
import { recordSockets, SOCKET_ANSWER, toSocketRequest } from './recordSockets';

const logger = getLogger('network-recording');

const callCounts: CallCounts = new Map();
const uploads = new Set<Promise<void>>();
const stopFunctions = new Set<() => void>();
const storedKeys = new Set<string>();

/**
 * Set means recording. Each start makes a new object, so comparing by identity also tells whether
 * an answer belongs to the run that is current now.
 */
let run: RunIdentity | undefined;
let getRequestKey: GetRequestKey = defaultGetRequestKey;
let lastChange: RecordedEvent['after'];
let restoreSockets: (() => void) | undefined;

export const isNetworkRecording = (): boolean => run !== undefined;

/** As the request leaves, like the replay: answers may come in another order. */
function countRequest(run: RunIdentity, method: string, url: string): number {
  const call = countCall(callCounts, method, url);
  // Saved at every call, so that an app restarted in the middle of a run can go on counting.
  saveCallCountsToStorage(run.sessionId, run.recordingName, callCounts);
  return call;
}

function upload(
  run: RunIdentity,
  request: KeyedRequest,
  call: number,
  startedAt: Date,
  response: Omit<NetworkRecord['response'], 'timestamp'>,
): Promise<void> {
  const key = getRequestKey(request, call);
  // Of requests that share a key, the first is the one that is replayed.
  if (storedKeys.has(key)) return Promise.resolve();
  // Marked before the upload starts, because a second answer with the same key may come while the
  // first is still on its way.
  storedKeys.add(key);
  return storeNetworkRecord(run, key, {
    request: {
      ...request,
      headers: {},
      body: maskSecrets(request.body),
      timestamp: startedAt.toISOString(),
    },
    response: { ...response, timestamp: new Date().toISOString() },
  });
}

/** The app never waits for an upload, and goes on if one fails. */
function track(work: Promise<void>): void {
  // The callback names `settled` itself, which works because it runs later, after the assignment.
  // For the same reason the removal can't come before the `add` below.
  const settled = work
    .catch((error) => logger.warn('An answer could not be recorded', { error }))
    .finally(() => uploads.delete(settled));
  uploads.add(settled);
}

async function storeAnswer(
  run: RunIdentity,
  request: Omit<KeyedRequest, 'body'>,
  body: Promise<string>,
  call: number,
  startedAt: Date,
  answer: Response,
): Promise<void> {
  const headers: Record<string, string> = {};
  answer.headers.forEach((value, name) => {
    headers[name] = value;
  });
  const { status, statusText } = answer;
  const [requestBody, text] = await Promise.all([body, answer.text()]);
  const response = { status, statusText, headers, body: text };
  await upload(run, { ...request, body: requestBody }, call, startedAt, response);
}

const { setupFetchInterceptor, restoreFetch } = createFetchInterceptor({
  isActive: isNetworkRecording,
  handleExcludedDomain: (_url, _method, keptFetch, input, options) => keptFetch(input, options),
  async handleRequest(url, method, keptFetch, input, options) {
    const current = run;
    if (!current) return keptFetch(input, options);
    const startedAt = new Date();
    // The count and the body are taken before the request is passed on: the count would otherwise
    // follow the order of the answers, and a `Request` gives its body only once.
    const call = countRequest(current, method, url);
    const body = readRequestBody(input, options);
    // Set before the answer is there, since a socket may bring the news earlier. A new object each
    // time lets the socket recorder tell two orders to the same address apart. The query goes:
    // `/orders?id=1` is kept as `/orders`.
    if (method !== 'GET' && method !== 'HEAD')
      lastChange = { method, url: url.replace(/[?#].*/, '') };
    const answer = await keptFetch(input, options);
    // An answer that comes after the stop is no longer part of the road.
    if (current === run) {
      // The clone is read for the record, as a body can be read only once and the app needs the
      // original.
      track(storeAnswer(current, { method, url }, body, call, startedAt, answer.clone()));
    }
    return answer;
  },
});

export function startNetworkRecording(
  sessionId: string,
  recordingName: string,
  projectId: string,
  applicationName: string,
  keyFunction: GetRequestKey = defaultGetRequestKey,
): void {
  const current = { sessionId, recordingName, projectId, applicationName };
  run = current;
  getRequestKey = keyFunction;
  const shouldLoad = Boolean(readLaunchArguments().MAESTRO_LOAD_CALL_COUNTS);
  initializeCallCounts(sessionId, recordingName, callCounts, shouldLoad);
  setupFetchInterceptor();
  // A start while the sockets are already wrapped adds no second wrapper, which would record each
  // connection twice.
  restoreSockets ??= recordSockets({
    countConnection: (url) => countRequest(current, SOCKET_METHOD, url),
    store: (url, call, startedAt, recording) =>
      track(
        upload(current, toSocketRequest(url), call, startedAt, {
          ...SOCKET_ANSWER,
          body: JSON.stringify(recording),
        }),
      ),
    getLastChange: () => lastChange,
    addStopFunction: (stop) => stopFunctions.add(stop),
  });
}

/** Resolves once every upload has settled. */
export async function stopNetworkRecording(): Promise<void> {
  // Needs the names in `run`, so it comes before that is cleared.
  if (run) clearCallCountsFromStorage(run.sessionId, run.recordingName);
  run = undefined;
  // Ends the connections that are still open, which stores them. That works without `run`, as
  // their callbacks hold the run they began with, and it must precede the wait for the uploads.
  for (const stop of stopFunctions) stop();
  stopFunctions.clear();
  // `Promise.all` sees only the uploads present when it is called, so the set is checked again
  // afterwards. It can't reject, since failures are caught in `track`.
  while (uploads.size > 0) await Promise.all(uploads);
  restoreFetch();
  restoreSockets?.();
  restoreSockets = undefined;
  callCounts.clear();
  storedKeys.clear();
  lastChange = undefined;
}
