import { WarningCircle } from '@frontend/design-system-icons';
import { MainAction, Notification, Text } from '@frontend/design-system-ui-kit-mobile';
import { isIdentityCheckAvailable } from '@frontend/identity-check';
import { AlternativeVerificationButtons } from './AlternativeVerificationButtons';
import { type CompleteVerification, VERIFIED } from './deviceVerificationFlowManager';
import { type IdentityCheckRoutes, useIdentityCheck } from './useIdentityCheck';
import { usePasskeyVerification } from './usePasskeyVerification';
import { useVerifyDeviceData } from './useVerifyDeviceData';

type Notice = { title: string; text: string };

export interface ChoiceNotices {
  personaSomethingWentWrongNotification: Notice;
  invalidPasskeyErrorNotification: Notice;
}

interface VerificationChoicesProps extends IdentityCheckRoutes {
  completeVerification: CompleteVerification;
  navigateToInfoBottomSheet: () => void;
  /** In place of the identity check, where it first has to be known whose it is. */
  onChooseOwner?: () => void;
  uboId?: string;
  notices: ChoiceNotices;
  texts: { identity: string; passkey: string; manual: string; or?: string };
}

/** Every way of gaining trust that the backend offers, one at a time. */
export function VerificationChoices({
  completeVerification,
  navigateToInfoBottomSheet,
  onChooseOwner,
  uboId,
  notices,
  texts,
  ...routes
}: VerificationChoicesProps) {
  const trust = useVerifyDeviceData();
  const { trustedPasskeys, canVerifyManually } = trust;
  const identity = useIdentityCheck(routes);
  const passkey = usePasskeyVerification(() => completeVerification(VERIFIED));
  const isBusy = identity.isRunning || passkey.isRunning;
  const hasPasskey = trustedPasskeys.length > 0;
  // Where it is the only way, its press at least tells that it can't be run.
  const canVerifyWithPersona =
    trust.canVerifyWithPersona && (isIdentityCheckAvailable || !(hasPasskey || canVerifyManually));
  const notice =
    (identity.hasBrokenDown && notices.personaSomethingWentWrongNotification) ||
    (passkey.hasFailed && notices.invalidPasskeyErrorNotification);

  return (
    <>
      {notice && !isBusy && <Notification {...notice} icon={WarningCircle} tone="negative" />}
      {canVerifyWithPersona && (
        <MainAction
          disabled={passkey.isRunning}
          loading={identity.isRunning}
          onPress={() => (onChooseOwner ? onChooseOwner() : identity.start(uboId))}
          text={texts.identity}
        />
      )}
      {texts.or && (hasPasskey || canVerifyManually) && (
        <Text textAlign="center" tone="neutral" type="body2">
          {texts.or}
        </Text>
      )}
      {hasPasskey && (
        <MainAction
          disabled={identity.isRunning}
          emphasis={canVerifyWithPersona ? 'medium' : 'high'}
          loading={passkey.isRunning}
          onPress={passkey.start}
          text={texts.passkey}
        />
      )}
      <AlternativeVerificationButtons
        canVerifyManually={canVerifyManually}
        completeVerification={completeVerification}
        disabled={isBusy}
        manualVerificationButtonText={texts.manual}
        navigateToInfoBottomSheet={navigateToInfoBottomSheet}
      />
    </>
  );
}
