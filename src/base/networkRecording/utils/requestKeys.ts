import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

export interface KeyedRequest {
  method: string;
  url: string;
  body: string;
}

/** Names a request in the store. `call` tells which of the run's calls to this address it is. */
export type GetRequestKey = (request: KeyedRequest, call: number) => string;

const HASH_LENGTH = 24;
const PREFIX_LENGTH = 120;

/** Dates and times in an address are those of the run, and differ in each. */
const TIMES = /\d{4}-\d{2}-\d{2}(T[\w:.%]*)?|\b1\d{9}(\d{3})?\b/g;

const hashes = new Map<string, string>();

/** A road asks for the same addresses again and again. */
function hash(text: string): string {
  const known = hashes.get(text);
  if (known) return known;
  const computed = bytesToHex(sha256(utf8ToBytes(text))).slice(0, HASH_LENGTH);
  hashes.set(text, computed);
  return computed;
}

export const clearHashCache = (): void => hashes.clear();

/** For people who look into the store: "GET_api_internal_portfolio_detail". */
export function getRequestIdPrefix({ method, url }: Pick<KeyedRequest, 'method' | 'url'>): string {
  const path = url.replace(/^\w+:\/\/[^/?#]*/, '').replace(/[?#].*/, '');
  return `${method}${path.replace(/[^\w-]+/g, '_')}`.slice(0, PREFIX_LENGTH);
}

/** What stays the same of an address in every run. */
export const replaceTimes = (url: string): string => url.replace(TIMES, 'time');

const hashUrl = (url: string) => hash(replaceTimes(url));

/** Each call to an address has its own answer, in their order. */
export const defaultGetRequestKey: GetRequestKey = (request, call) =>
  `${getRequestIdPrefix(request)}_${hashUrl(request.url)}_${call}`;

/** The same body always has the same answer: for roads whose calls come in a changing order. */
export const getRequestKeyWithBodyMatch: GetRequestKey = (request) =>
  `${getRequestIdPrefix(request)}_${hashUrl(request.url)}_${hash(request.body)}`;
