import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { t } from './texts';

/** A page can't open the browser's settings, only say where they are. */
export const openAppSettings = (): void =>
  showAlert({ title: t('CAMERA.MISSING_PERMISSION.BROWSER'), buttons: [{ text: t('COMMON.OK') }] });
