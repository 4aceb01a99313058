import { ephemeralStorage } from '@frontend/storage';
import { replaceTimes } from './requestKeys';

/** How often each request was made in this run, by "GET:https://…". */
export type CallCounts = Map<string, number>;

const storageKeyOf = (sessionId: string, recordingName: string) =>
  `${sessionId}:${recordingName}:callCounts`;

/** Addresses that differ only by a time share their recordings, so they are counted together. */
const nameOf = (method: string, url: string) => `${method}:${replaceTimes(url)}`;

export const getLatestCall = (counts: CallCounts, method: string, url: string): number =>
  counts.get(nameOf(method, url)) ?? 1;

/** Returns which call of its kind this is, from 1. */
export function countCall(counts: CallCounts, method: string, url: string): number {
  const name = nameOf(method, url);
  const call = (counts.get(name) ?? 0) + 1;
  counts.set(name, call);
  return call;
}

export function loadCallCountsFromStorage(
  sessionId: string,
  recordingName: string,
  counts: CallCounts,
): void {
  const text = ephemeralStorage.getString(storageKeyOf(sessionId, recordingName));
  if (!text) return;
  try {
    const stored: CallCounts = new Map(JSON.parse(text));
    counts.clear();
    for (const [name, count] of stored) counts.set(name, count);
  } catch {
    // Damaged: the run counts on from what it has.
  }
}

export function saveCallCountsToStorage(
  sessionId: string,
  recordingName: string,
  counts: CallCounts,
): void {
  try {
    ephemeralStorage.set(storageKeyOf(sessionId, recordingName), JSON.stringify([...counts]));
  } catch {
    // Only a run that goes on after a restart of the app would read them.
  }
}

export const clearCallCountsFromStorage = (sessionId: string, recordingName: string): void =>
  void ephemeralStorage.remove(storageKeyOf(sessionId, recordingName));

export function initializeCallCounts(
  sessionId: string,
  recordingName: string,
  counts: CallCounts,
  shouldLoad: boolean,
): void {
  counts.clear();
  if (shouldLoad) loadCallCountsFromStorage(sessionId, recordingName, counts);
  else clearCallCountsFromStorage(sessionId, recordingName);
}
