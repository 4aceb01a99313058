import { ToastService } from '../ToastService';
import { t } from '../texts';
import type { ShareOutcome } from './shareText';

/** Most desktop browsers have no share sheet: there the text goes to the clipboard. */
export async function shareText(text: string, title?: string): Promise<ShareOutcome> {
  if (navigator.share) {
    const wasShared = await navigator.share({ text, title }).then(
      () => true,
      (error) => (error?.name === 'AbortError' ? false : Promise.reject(error)),
    );
    return { action: wasShared ? 'sharedAction' : 'dismissedAction' };
  }
  await navigator.clipboard.writeText(text);
  ToastService.show({ tone: 'positive', title: t('COMMON.COPIED') });
  return { action: 'sharedAction', activityType: 'clipboard' };
}
