import { openSupportService } from '@frontend/linking';
import { t } from './texts';

/** For customers who are kept out by something that only support can look into. */
export const getSupportButton = () => ({
  text: t('COMMON.CONTACT_SUPPORT'),
  onPress: () => void openSupportService.openSupport(),
});
