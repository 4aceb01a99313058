import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import type { Outcome } from './messaging/sdkInstance';
import { hasSupportDesk } from './messaging/supportDesk';
import { t } from './texts';

/** Whoever can't reach the desk still has the web form. */
export async function showConversation(open: () => Promise<Outcome>): Promise<void> {
  if (!hasSupportDesk()) {
    await openSupportService.openForm();
    return;
  }
  if ((await open()).success) return;
  ToastService.show({
    tone: 'negative',
    text: t('INAPP_SUPPORT_CENTER.CHAT.OPEN_FAILED'),
    buttonPropsList: [
      {
        text: t('INAPP_SUPPORT_CENTER.CHAT.USE_FORM'),
        onPress: () => void openSupportService.openForm(),
      },
    ],
  });
}
