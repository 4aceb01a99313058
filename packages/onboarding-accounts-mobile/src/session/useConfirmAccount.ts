/*
 * Confirms an account through the identity provider and enters it, with a time limit on the
 * confirmation. A failure is logged, put in the store for the e-mail screen and answered by going
 * back to that screen, so callers get no error from `confirm`.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import {
  disableSessionSharingSelector,
  setDisableSessionSharing,
} from '@frontend/monorepo-auth-native-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { firstValueFrom, from, throwError, timeout } from 'rxjs';
import { useSignUpNavigation } from '../navigation';
import { setOnboardingEmailViewError } from '../store/account';
import { t } from '../texts';
import { confirmAccountV2 } from './activation';
import { toLogDetails } from './failures';
import { useEnterAccount } from './useEnterAccount';

const CONFIRMATION_TIMEOUT_MS = 20_000;

async function confirmInTime(disableSessionSharing: boolean) {
  // After 20 seconds without a session the wait ends with an error. The request itself isn't
  // cancelled; a late answer is just ignored.
  const session = await firstValueFrom(
    from(confirmAccountV2({ disableSessionSharing })).pipe(
      timeout({
        first: CONFIRMATION_TIMEOUT_MS,
        with: () => throwError(() => new Error('Account confirmation request timed out')),
      }),
    ),
  );
  // Empty values count as missing, so an incomplete session is stopped before the account is
  // entered.
  if (!session.csrfAuth || !session.fdtId) throw new Error('Missing CSRF token or FDT ID');
  return session;
}

/** Opens the account of someone whom an identity provider has vouched for. */
export function useConfirmAccount() {
  const navigation = useSignUpNavigation();
  const dispatch = useDispatch();
  const disableSessionSharing = useSelector(disableSessionSharingSelector);
  const enterAccount = useEnterAccount();
  const { withMutex, isExecuting } = useAsyncMutex();

  async function attempt() {
    try {
      const session = await confirmInTime(disableSessionSharing);
      // A failure to enter the account takes the same path as a failed confirmation.
      await enterAccount({ session, isActivation: true });
    } catch (error) {
      getLogger('onboarding-session').error('Error confirming account', toLogDetails(error));
      // The error is stored before the navigation, so the e-mail screen finds it when it opens.
      dispatch(
        setOnboardingEmailViewError({
          notificationTitle: t('ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC_TITLE'),
          notificationText: t('ONBOARDING.CREATE_ACCOUNT.ERROR.GENERIC'),
        }),
      );
      // The setting is read from the store on the next render, so a further attempt passes true.
      dispatch(setDisableSessionSharing(true));
      // The e-mail screen becomes the only route, which leaves no way back to the failed
      // confirmation.
      navigation.reset({ index: 0, routes: [{ name: 'OnboardingEmail' }] });
    }
  }

  return { confirm: () => void withMutex(attempt), isConfirming: isExecuting };
}
