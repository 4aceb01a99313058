import { sendOnce } from '@frontend/zweb-internal-handlers';
import { isRefusal } from '@frontend/zweb-request';

/**
 * What is gone already counts as removed: another device has done it, or an earlier try of which nobody
 * could say how it ended.
 */
export const removeOnce = (send: () => Promise<unknown>, isGone: () => Promise<boolean>) =>
  sendOnce(async () => {
    try {
      await send();
    } catch (error) {
      if (!isRefusal(error) || !(await isGone().catch(() => false))) throw error;
    }
  }, isGone);
