import { copyText } from '../Clipboard/copyText';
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
  if (!(await copyText(text))) {
    // Without a sheet, nothing else would show that the press was heard.
    ToastService.show({ tone: 'negative', text: t('designSystem.copyFailed') });
    throw new Error('The clipboard refused the text');
  }
  ToastService.show({ tone: 'positive', title: t('COMMON.COPIED') });
  return { action: 'sharedAction', activityType: 'clipboard' };
}
