import { Warning } from '@frontend/design-system-icons';
import { infoSheets } from '@frontend/design-system-ui-kit-mobile';
import { t } from '../texts';

export const prerequisiteSheets = infoSheets({
  FuturesProPositionsSheet: ({ assetName }: { assetName: string }) => ({
    icon: Warning,
    tone: 'warning',
    title: t('FUTURES.PRO_POSITIONS.TITLE'),
    body: t('FUTURES.PRO_POSITIONS.BODY', { asset: assetName }),
  }),
  FuturesRestrictedSheet: () => ({
    icon: Warning,
    tone: 'warning',
    title: t('FUTURES.RESTRICTED.TITLE'),
    body: t('FUTURES.RESTRICTED.BODY'),
  }),
});
