/*
 * Answers the app's HTTP requests and socket connections from a stored recording instead of the
 * network. A request is counted, its body read, and its record looked up under a key made of the
 * request and its call number; the record then becomes a response. Sockets go through the same
 * lookup, with the number that was counted last. The identity in run switches everything: while it
 * is undefined, the interceptor passes requests on.
 */
import { readLaunchArguments } from '../../platform';
import { loadNetworkRecord } from '../recordingStore';
import type { NetworkRecord, RunIdentity } from '../types';
import {
  type CallCounts,
  clearCallCountsFromStorage,
  countCall,
  getLatestCall,
  initializeCallCounts,
  saveCallCountsToStorage,
} from '../utils/callCounts';
import { createFetchInterceptor } from '../utils/createFetchInterceptor';
import { clearMissingRequests, isMissing, markAsMissing } from '../utils/missingRequests';
import { readRequestBody } from '../utils/readRequestBody';
import {
  clearHashCache,
  defaultGetRequestKey,
  type GetRequestKey,
  type KeyedRequest,
  replaceTimes,
} from '../utils/requestKeys';
import { endRestWaits, noteRestRequest, waitForRestMatch } from '../utils/restMatches';
import { storeCookies } from './storeCookies';
import { createMissingAnswer, toResponse } from './toResponse';
import {
  type ReplayFilters,
  setupWebSocketReplaying,
  teardownWebSocketReplaying,
} from './webSocketReplay';

/** How many calls in a row may have failed while recording, and so have no answer. */
const MOST_FAILED_CALLS = 2;

/**
 * The socket replay gets this same map, so it is emptied between runs but never replaced.
 */
const callCounts: CallCounts = new Map();
/**
 * Promises are kept rather than records, so requests that ask for one key at the same time share a
 * single load.
 */
const records = new Map<string, Promise<NetworkRecord | undefined>>();

let run: RunIdentity | undefined;
let getRequestKey: GetRequestKey = defaultGetRequestKey;

export const isNetworkReplaying = (): boolean => run !== undefined;

function load(run: RunIdentity, key: string): Promise<NetworkRecord | undefined> {
  const record = records.get(key) ?? loadNetworkRecord(run, key);
  records.set(key, record);
  return record;
}

/** Calls beyond the recorded ones repeat the last of those, and failed first ones get the next. */
async function findRecord(
  { url, method, body }: KeyedRequest,
  latestCall: number,
): Promise<NetworkRecord | undefined> {
  const address = replaceTimes(url);
  // With another body there may be a recording.
  if (!run || (!body && isMissing(method, address))) return undefined;
  // A stop during the awaits below unsets run; this copy keeps the whole search on the run it
  // began with.
  const current = run;
  const find = (call: number) => load(current, getRequestKey({ method, url, body }, call));
  // With recordings of calls 1 to 3, the fifth call asks for 5, 4 and 3, and gets the third
  // answer.
  for (let call = latestCall; call > 0; call -= 1) {
    const record = await find(call);
    if (record) return record;
  }
  // If only the third call was recorded, the first one asks for 1, 2 and 3, and gets that one.
  for (let further = 1; further <= MOST_FAILED_CALLS; further += 1) {
    const record = await find(latestCall + further);
    if (record) return record;
  }
  // The mark holds no body, so setting it for a request with one would also hide recordings made
  // with other bodies.
  if (!body) markAsMissing(method, address);
  return undefined;
}

/** Of the latest call that was counted. */
const findMatchingRecord = (url: string, method: string, body: string) =>
  findRecord({ url, method, body }, getLatestCall(callCounts, method, url));

const { setupFetchInterceptor, restoreFetch } = createFetchInterceptor({
  isActive: isNetworkReplaying,
  handleExcludedDomain: (_url, _method, keptFetch, input, options) => keptFetch(input, options),
  async handleRequest(url, method, _keptFetch, input, options) {
    // Counted before the first await, so that parallel requests are numbered in the order in which
    // they were made.
    const call = countCall(callCounts, method, url);
    if (run) saveCallCountsToStorage(run.sessionId, run.recordingName, callCounts);
    noteRestRequest({ url, method });
    const body = await readRequestBody(input, options);
    const record = await findRecord({ url, method, body }, call);
    if (options?.signal?.aborted) {
      throw Object.assign(new Error('The request was aborted'), { name: 'AbortError' });
    }
    if (!record) return createMissingAnswer(method, url);
    const { headers, timestamp } = record.response;
    const cookies = headers['set-cookie'];
    // Awaited before the answer is handed over, so that a request the app makes in response can
    // already carry the cookies.
    if (cookies) await storeCookies(url, cookies, timestamp);
    return toResponse(url, record);
  },
});

export function startNetworkReplaying(
  sessionId: string,
  recordingName: string,
  projectId: string,
  applicationName: string,
  keyFunction: GetRequestKey = defaultGetRequestKey,
  replayFilters: ReplayFilters = {},
): void {
  run = { sessionId, recordingName, projectId, applicationName };
  getRequestKey = keyFunction;
  records.clear();
  clearMissingRequests();
  const shouldLoad = Boolean(readLaunchArguments().MAESTRO_LOAD_CALL_COUNTS);
  initializeCallCounts(sessionId, recordingName, callCounts, shouldLoad);
  setupFetchInterceptor();
  setupWebSocketReplaying({ findMatchingRecord, replayFilters, callCounts, waitForRestMatch });
}

export function stopNetworkReplaying(): void {
  // Kept because run is unset first, while the stored counts can only be found by its names.
  const stopped = run;
  run = undefined;
  restoreFetch();
  teardownWebSocketReplaying();
  callCounts.clear();
  records.clear();
  endRestWaits();
  if (stopped) clearCallCountsFromStorage(stopped.sessionId, stopped.recordingName);
  clearMissingRequests();
  clearHashCache();
}
