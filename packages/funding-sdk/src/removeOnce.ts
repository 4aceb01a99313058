import { sendOnce } from '@frontend/zweb-internal-handlers';
import { isRefusal } from '@frontend/zweb-request';

/**
 * What is gone already counts as removed: another device has done it, or an earlier try of which nobody
 * could say how it ended.
 */
export async function removeOnce(
  send: () => Promise<unknown>,
  isGone: () => Promise<boolean>,
): Promise<void> {
  try {
    await sendOnce(send, isGone);
  } catch (error) {
    if (!isRefusal(error) || !(await isGone().catch(() => false))) throw error;
  }
}
