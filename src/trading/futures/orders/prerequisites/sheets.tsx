/*
 * Defines the two sheets that explain why an order can't begin and offer one way on: the Pro app
 * or support.
 */
import { Warning } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { openPro, openSupportService, PRO_SCHEME } from '@frontend/linking';
import { t } from '../texts';

export const prerequisiteSheets = infoSheets({
  // The binder navigates by this key and passes `assetName`, so both must change together there
  // and here.
  FuturesProPositionsSheet: ({ assetName }: { assetName: string }) => ({
    icon: Warning,
    tone: 'warning',
    title: t('FUTURES.PRO_POSITIONS.TITLE'),
    body: t('FUTURES.PRO_POSITIONS.BODY', { asset: assetName }),
    actions: [{ text: t('FUTURES.PRO_POSITIONS.OPEN'), onPress: () => void openPro(PRO_SCHEME) }],
  }),
  FuturesRestrictedSheet: () => ({
    icon: Warning,
    tone: 'warning',
    title: t('FUTURES.RESTRICTED.TITLE'),
    body: t('FUTURES.RESTRICTED.BODY'),
    actions: [
      {
        text: t('COMMON.CONTACT_SUPPORT'),
        // The press handler returns nothing, so the promise is dropped on purpose.
        onPress: () => void openSupportService.openSupport(),
      },
    ],
  }),
});
