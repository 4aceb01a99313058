import { Security } from '@frontend/design-system-mobile-illustrations';
import {
  ErrorNotice,
  Layout,
  LoadingSpinner,
  MainAction,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import { openEmailApp } from '../openEmailApp';
import { MessageScreen } from '../screens/MessageScreen';
import { useSignInVerifyDevice } from '../sign-in/SignInVerifyDeviceContext';
import { type PasswordCredentials, usePasswordSignIn } from '../sign-in/usePasswordSignIn';
import { useTranslation } from '../texts';
import { ResendApprovalButton } from './ResendApprovalButton';
import { useDeviceApproval } from './useDeviceApproval';

interface SignInVerifyDeviceProps {
  isMandatoryDeviceApproval?: boolean;
  onPressClose: () => void;
  onHandleVerifyDeviceSuccess: () => Promise<void> | void;
  onHandleLinkExpired: () => void;
  /** The device is approved, yet the sign-in is not one that can be made again from here. */
  onPressSignInAgain: () => void;
  /** The device is approved, yet the sign-in failed. Gives what to tell, unless it led elsewhere. */
  onHandleSignInError: (error: unknown, credentials: PasswordCredentials) => string | undefined;
}

/** Waits for the approval of this device, then makes the refused sign-in again. */
export function SignInVerifyDevice({
  isMandatoryDeviceApproval = false,
  onPressClose,
  onHandleVerifyDeviceSuccess,
  onHandleLinkExpired,
  onPressSignInAgain,
  onHandleSignInError,
}: SignInVerifyDeviceProps) {
  const { t } = useTranslation();
  const {
    signInVerifyDeviceContext: credentials,
    setSignInVerifyDeviceContext,
    mintingCheckToken: token,
  } = useSignInVerifyDevice();
  const signIn = usePasswordSignIn();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [failure, setFailure] = useState<string>();

  const finishSignIn = () =>
    withMutex(async () => {
      if (!credentials) return;
      setFailure(undefined);
      try {
        await signIn(credentials, 'email');
        setSignInVerifyDeviceContext(null);
        await onHandleVerifyDeviceSuccess();
      } catch (error) {
        setFailure(onHandleSignInError(error, credentials));
      }
    });
  const status = useDeviceApproval(token, {
    onApproved: finishSignIn,
    onExpired: onHandleLinkExpired,
  });

  const frame = { illustration: Security, onClose: onPressClose, testID: 'sign-in-verify-device' };
  if (status === 'approved') {
    return (
      <MessageScreen
        {...frame}
        actions={
          <>
            <ErrorNotice text={failure} />
            <MainAction
              loading={isExecuting}
              onPress={credentials ? finishSignIn : onPressSignInAgain}
              text={t('DEVICE_APPROVAL.CONTINUE')}
            />
          </>
        }
        text={t('DEVICE_APPROVAL.APPROVED_TEXT')}
        title={t('DEVICE_APPROVAL.APPROVED_TITLE')}
      />
    );
  }
  return (
    <MessageScreen
      {...frame}
      actions={
        <>
          {status === 'unreachable' && <ErrorNotice text={t('DEVICE_APPROVAL.UNREACHABLE')} />}
          {openEmailApp && (
            <MainAction onPress={openEmailApp} text={t('DEVICE_APPROVAL.OPEN_EMAIL_APP')} />
          )}
          {token && <ResendApprovalButton token={token} />}
        </>
      }
      text={t(
        isMandatoryDeviceApproval ? 'DEVICE_APPROVAL.MANDATORY_TEXT' : 'DEVICE_APPROVAL.TEXT',
      )}
      title={t('DEVICE_APPROVAL.TITLE')}
    >
      <Layout align="center" gap={3} horizontal justify="center">
        <LoadingSpinner size="sm" tone="neutral" />
        <Text tone="neutral" type="body2">
          {t('DEVICE_APPROVAL.WAITING')}
        </Text>
      </Layout>
    </MessageScreen>
  );
}
