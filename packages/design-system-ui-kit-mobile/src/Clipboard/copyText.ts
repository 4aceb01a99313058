import { clearLater, writeText } from './clipboard';

let latest = { isReplaced: false };

/**
 * Copies, and takes a text with a lifetime off the clipboard again, also once its screen has closed,
 * unless another was copied since.
 */
export async function copyText(text: string, lifetimeMs?: number): Promise<boolean> {
  if (!(await writeText(text).catch(() => false))) return false;
  latest.isReplaced = true;
  latest = { isReplaced: false };
  if (lifetimeMs) clearLater(text, lifetimeMs, latest).catch(() => undefined);
  return true;
}
