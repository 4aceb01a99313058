/*
 * Keeps network records as documents in Firestore over its REST interface, and reads them back. A
 * long response body is cut into pieces, each a document of its own that repeats the request and
 * the headers. Loading starts from the first piece, which tells how many follow, and joins the
 * bodies before decoding. Storing rejects on failure, whereas a failed load becomes a 502 answer
 * that the app receives like any other.
 */
import type { NetworkRecord, RunIdentity } from './types';
import {
  decodeNetworkRecord,
  encodeNetworkRecord,
  type StoredDocument,
  type StoredValue,
} from './utils/networkRecordSerializer';

const STORE_URL = 'https://firestore.googleapis.com';

/** The store refuses documents of more than a megabyte. */
export const PIECE_LENGTH = 800_000;

const collectionOf = ({ applicationName, sessionId, recordingName }: Partial<RunIdentity>) => [
  applicationName ?? '',
  `${sessionId}-android`,
  recordingName ?? '',
];

function requireUrl(run: Partial<RunIdentity>): string {
  const { projectId, applicationName } = run;
  if (!projectId) throw new Error('Project ID not initialized');
  if (!applicationName) throw new Error('Application name not initialized');
  // Each segment is encoded by itself, so a slash in a recording's name doesn't split the path.
  const path = ['documents', ...collectionOf(run)].map(encodeURIComponent).join('/');
  return `${STORE_URL}/v1/projects/${encodeURIComponent(projectId)}/databases/maestro-network-recordings/${path}`;
}

/**
 * The first piece keeps the plain key, so a reader finds it without knowing whether more follow:
 * `key`, `key.2`, `key.3`.
 */
const keyOfPiece = (key: string, piece: number) => (piece === 1 ? key : `${key}.${piece}`);

/** In pieces, one after the other; those before a failure stay. */
export async function storeNetworkRecord(
  run: Partial<RunIdentity>,
  key: string,
  { request, response }: NetworkRecord,
): Promise<void> {
  const url = requireUrl(run);
  // A body of 2,000,000 characters makes three pieces, of 800,000, 800,000 and 400,000. The lower
  // bound of 1 gives an empty body a document too.
  const totalChunks = Math.max(1, Math.ceil(response.body.length / PIECE_LENGTH));
  for (let chunk = 1; chunk <= totalChunks; chunk += 1) {
    const body = response.body.slice((chunk - 1) * PIECE_LENGTH, chunk * PIECE_LENGTH);
    const piece = { ...response, body, ...(totalChunks > 1 && { chunk, totalChunks }) };
    const documentId = encodeURIComponent(keyOfPiece(key, chunk));
    const answer = await fetch(`${url}?documentId=${documentId}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      credentials: 'omit',
      body: JSON.stringify(encodeNetworkRecord({ request, response: piece })),
    });
    if (!answer.ok) {
      const { status, statusText } = answer;
      throw new Error(
        `Failed to set document: ${status} ${statusText}. Response: ${await answer.text()}`,
      );
    }
  }
}

async function readDocument(url: string, key: string): Promise<StoredDocument | undefined> {
  const answer = await fetch(`${url}/${encodeURIComponent(key)}`, { credentials: 'omit' });
  // No error yet: for a first piece it means that nothing was recorded, while the caller turns it
  // into one for a later piece.
  if (answer.status === 404) return undefined;
  if (!answer.ok) throw new Error(`Failed to get document: ${answer.status} ${answer.statusText}`);
  return answer.json();
}

function readResponse({ fields }: StoredDocument): Record<string, StoredValue> {
  const { response } = fields;
  if (!response || !('mapValue' in response)) throw new Error('The recording has no response');
  // A map without entries may come without `fields`.
  return response.mapValue.fields ?? {};
}

const readText = (value: StoredValue | undefined) =>
  value && 'stringValue' in value ? value.stringValue : undefined;

const readWhole = (value: StoredValue | undefined) =>
  value && 'integerValue' in value ? Number.parseInt(value.integerValue, 10) : undefined;

async function readRecord(url: string, key: string): Promise<NetworkRecord | undefined> {
  const document = await readDocument(url, key);
  if (!document) return undefined;
  const response = readResponse(document);
  const chunk = readWhole(response.chunk) ?? Number.NaN;
  // Piece 1 of 3 leaves 2 to fetch, numbers 2 and 3. A record stored whole has no `chunk`, so the
  // sum is NaN, which `Math.max` passes on and `|| 0` turns into none.
  const further = Math.max(0, (readWhole(response.totalChunks) ?? 0) - chunk) || 0;
  // Fetched at the same time, yet joined in order, since `Promise.all` keeps the order of its
  // input.
  const pieces = await Promise.all(
    Array.from({ length: further }, async (_unused, index) => {
      const piece = chunk + 1 + index;
      const next = await readDocument(url, `${key}.${piece}`);
      const body = next && readText(readResponse(next).body);
      if (body === undefined) throw new Error(`Missing chunk ${piece} for request key "${key}"`);
      return body;
    }),
  );
  // `response` is the map inside `document`, not a copy, so the decoder below reads the joined
  // body.
  response.body = { stringValue: [readText(response.body) ?? '', ...pieces].join('') };
  return decodeNetworkRecord(document);
}

function createLoadFailure(run: Partial<RunIdentity>, key: string, error: unknown): NetworkRecord {
  const timestamp = new Date().toISOString();
  // Not a web address but the place in the store, such as `a/s-android/r/half`, to show which
  // recording failed.
  const url = [...collectionOf(run), key].join('/');
  const details = error instanceof Error ? error.message : String(error);
  return {
    request: { method: 'GET', url, headers: {}, body: '', timestamp },
    response: {
      status: 502,
      statusText: 'Bad Gateway',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({
        error: 'Failed to load recording',
        code: 'REPLAY_LOAD_ERROR',
        details,
      }),
      timestamp,
    },
  };
}

/** Nothing where there is no recording. One that can't be loaded is an answer that says so. */
export async function loadNetworkRecord(
  run: Partial<RunIdentity>,
  key: string,
): Promise<NetworkRecord | undefined> {
  // Outside the `try`, so a missing project or application name rejects instead of passing for an
  // answer.
  const url = requireUrl(run);
  try {
    // The `await` is needed: without it a rejection would leave the function past the `catch`.
    return await readRecord(url, key);
  } catch (error) {
    return createLoadFailure(run, key, error);
  }
}
