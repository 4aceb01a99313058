import { AppState } from 'react-native';
import { listenForCopies, mayStillBeCopied } from './otherCopies';
import { writeText } from './writeText';

const RETRY_MS = 2000;
/** The system tells of a copy a moment later, of the app's own too. */
const NEWS_MS = 500;

let copies = 0;

const wait = (durationMs: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, durationMs));

/** False when it must be tried again: only an app that is in use may change the clipboard. */
const clear = async (text: string): Promise<boolean> =>
  AppState.currentState === 'active' && (!(await mayStillBeCopied(text)) || (await writeText('')));

async function clearLater(text: string, lifetimeMs: number): Promise<void> {
  const copy = copies;
  await wait(NEWS_MS);
  if (copy !== copies) return;
  const stopListening = listenForCopies(() => {
    // News of a later copy by this app, which has a time of its own, would otherwise end that one's.
    if (copy === copies) copies += 1;
  });
  await wait(lifetimeMs - NEWS_MS);
  while (copy === copies) {
    const isInUse = AppState.currentState === 'active';
    await wait(isInUse ? NEWS_MS : RETRY_MS);
    if (isInUse && copy === copies && (await clear(text).catch(() => false))) break;
  }
  stopListening();
}

/**
 * Copies, and takes a text with a lifetime off the clipboard again, also once its screen has closed,
 * unless another was copied since.
 */
export async function copyText(text: string, lifetimeMs?: number): Promise<boolean> {
  if (!(await writeText(text).catch(() => false))) return false;
  copies += 1;
  if (lifetimeMs) void clearLater(text, lifetimeMs);
  return true;
}
