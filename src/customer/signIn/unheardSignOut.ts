/*
 * Shows a failure toast for a sign-out that got no answer.
 */
import { showFailureToast } from '@frontend/security-mobile';
import { t } from './texts';

export const tellUnheardSignOut = () =>
  showFailureToast(t('SIGN_OUT_UNHEARD.TITLE'), t('SIGN_OUT_UNHEARD.TEXT'));
