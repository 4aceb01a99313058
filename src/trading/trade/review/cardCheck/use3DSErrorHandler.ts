// biome-ignore-all lint/correctness/useHookAtTopLevel: the linter takes no name with a digit after "use" for a hook
import type { WorldPayError } from '@frontend/cts-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import {
  API_FUNDING_ISSUER_INSUFFICIENT_FUNDS,
  API_FUNDING_ISSUER_LIMIT_EXCEEDED,
  ApiErrorCode,
} from '@frontend/monorepo-api-legacy';
import { useRootNavigation } from '../../../../base/navigation';
import { useTranslation } from '../texts';
import { CardinalSDKContinueError } from './CardinalSDKContinueError';

export const COULD_NOT_CONNECT_3DS = ApiErrorCode.from('API_ERROR.3DS.CONNECTION');
export const INVALID_3DS_RESPONSE = ApiErrorCode.from('API_ERROR.3DS.INVALID_RESPONSE');

/** How the bank's page went away before it was answered. */
export type PageEnd = 'unreachable' | 'left';

/** To the backend every check that was not finished is cancelled; only the app knows why. */
export function toCardStepError({ isCancelled, code }: WorldPayError, pageEnd?: PageEnd): unknown {
  if (!isCancelled) return code;
  if (pageEnd === 'unreachable') return COULD_NOT_CONNECT_3DS;
  return pageEnd === 'left' ? new CardinalSDKContinueError(true) : INVALID_3DS_RESPONSE;
}

export function toCardAlert(error: unknown) {
  if (error instanceof CardinalSDKContinueError && error.isCancelled) return 'ISSUER_CANCELED_3DS';
  if (error === API_FUNDING_ISSUER_INSUFFICIENT_FUNDS) return 'ISSUER_INSUFFICIENT_FUNDS';
  return error === API_FUNDING_ISSUER_LIMIT_EXCEEDED ? 'ISSUER_LIMIT_EXCEEDED' : 'ERROR';
}

/** Leaves the screen and says why. Without `onDismiss`, closing the alert goes back once more. */
export function use3DSErrorHandler(onDismiss?: () => void) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (error: unknown) => {
    navigation.goBack();
    const alert = toCardAlert(error);
    const onPress = onDismiss ?? (() => navigation.goBack());
    showAlert({
      title: t(`PTL.ALERTS.${alert}.TITLE`),
      body: t(`PTL.ALERTS.${alert}.BODY`),
      buttons: [
        alert === 'ISSUER_CANCELED_3DS'
          ? { text: t('COMMON.GO_BACK'), onPress }
          : { text: t('COMMON.CANCEL'), style: 'cancel', onPress },
      ],
    });
  };
}
