/*
 * Opens a verification by offering the ways to prove the device, above a notice of a review under
 * way and a link to the trusted passkeys. The data hook decides between a dead end, a waiting
 * screen and the choices. Whichever way it ends, the result goes through completeVerification, be
 * it from a choice, from closing, or from the trust status turning true. Unmounting runs the
 * canceller taken at mount, which does nothing once that verification has settled.
 */
import { Clock } from '@frontend/design-system-icons';
import { Shield } from '@frontend/design-system-mobile-illustrations';
import { Layout, Notification, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { useEffect } from 'react';
import { WaitingScreen } from '../screens/WaitingScreen';
import {
  CANCELLED,
  deviceVerificationFlowManager,
  PENDING,
  VERIFIED,
} from './deviceVerificationFlowManager';
import { useTranslation } from './texts';
import type { IdentityCheckRoutes } from './useIdentityCheck';
import { useIsManualVerificationInProgress } from './useManualVerification';
import { useVerificationCompletion } from './useVerificationCompletion';
import { useVerifyDeviceData } from './useVerifyDeviceData';
import { type ChoiceNotices, VerificationChoices } from './VerificationChoices';
import { VerificationScreen } from './VerificationScreen';
import { VerifyDeviceDeadEnd } from './VerifyDeviceError';
import type { HeaderTranslations } from './VerifyDeviceHeader';

interface VerifyDeviceProps extends IdentityCheckRoutes {
  onClose: () => void;
  navigateToUboSelection: () => void;
  navigateToInfoBottomSheet: () => void;
  navigateToVerifiedPasskeysBottomSheet: () => void;
  translations: HeaderTranslations &
    ChoiceNotices & {
      title: string;
      body: string;
      whichPasskeysLink: string;
      buttons: { identity: string; passkey: string; manual: string };
    };
}

/** The first screen of a verification, which stays below the others until it ends. */
export function VerifyDevice({
  onClose,
  navigateToUboSelection,
  navigateToVerifiedPasskeysBottomSheet,
  translations,
  ...routes
}: VerifyDeviceProps) {
  const { t } = useTranslation();
  // An undefined list of owners and an empty one count alike: without isCorporate, both make
  // hasOwners false.
  const { isDeviceVerified, isCorporate, ubos, trustedPasskeys, isLoading, isError } =
    useVerifyDeviceData();
  // The settings may not tell of the company that the owners prove.
  const hasOwners = isCorporate || Boolean(ubos?.length);
  const { isManualVerificationInProgress } = useIsManualVerificationInProgress();
  const { completeVerification, isCompleted } = useVerificationCompletion({ onClose });
  // Closing doesn't withdraw a review that is open, so the caller hears PENDING then. Until the
  // list of processes has loaded, the flag is undefined and closing counts as CANCELLED.
  const close = () => completeVerification(isManualVerificationInProgress ? PENDING : CANCELLED);

  // A swipe or the browser's back button leaves without any of the screens' controls.
  useEffect(() => deviceVerificationFlowManager.getCanceller(), []);
  // The isCompleted check keeps a later run of this effect from reporting VERIFIED a second time.
  useVisibleEffect(() => {
    if (isDeviceVerified && !isCompleted) completeVerification(VERIFIED);
  }, [isDeviceVerified, isCompleted, completeVerification]);

  // An error goes before loading, so it wins if both flags are set. These returns must stay below
  // the hooks above, since React needs the same hooks in the same order on every render.
  if (isError) return <VerifyDeviceDeadEnd onClose={close} reason="ERROR" />;
  if (isLoading) return <WaitingScreen onClose={close} />;
  // Without owners, onChooseOwner is undefined, which tells the choices that there is no owner to
  // select first.
  return (
    <VerificationScreen
      actions={
        <VerificationChoices
          {...routes}
          completeVerification={completeVerification}
          notices={translations}
          onChooseOwner={hasOwners ? navigateToUboSelection : undefined}
          texts={translations.buttons}
        />
      }
      illustration={Shield}
      onClose={close}
      testID="verify-device"
      text={translations.body}
      title={translations.title}
      translations={translations}
    >
      <Layout gap={4}>
        {isManualVerificationInProgress && (
          <Notification
            icon={Clock}
            text={t('TRUSTED_DEVICES.MANUAL.IN_PROGRESS_BODY')}
            title={t('TRUSTED_DEVICES.MANUAL.IN_PROGRESS_TITLE')}
            tone="info"
          />
        )}
        {trustedPasskeys.length > 0 && (
          <Layout align="center">
            <TextLink
              onPress={navigateToVerifiedPasskeysBottomSheet}
              text={translations.whichPasskeysLink}
            />
          </Layout>
        )}
      </Layout>
    </VerificationScreen>
  );
}
