import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { t } from './texts';

export const tellOpeningFailed = () =>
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
