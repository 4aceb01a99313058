/*
 * Connects the package's verification screens to this app's stack and texts. Control starts at the
 * router, and the ways from one screen to another are built in one hook, so that each screen
 * leaves or fails in the same manner. Texts needed in several places come from a second hook. What
 * the package decides, such as when a check has failed, reaches these views as calls to those
 * callbacks.
 */
import {
  UboSelection,
  VerifiedPasskeysBottomSheet,
  VerifyDevice,
  VerifyDeviceInfoBottomSheet,
  VerifyDevicePersonaFailure,
  VerifyDeviceValidation,
} from '@frontend/security-mobile';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';
import { FeatureStack } from '../../../base/router';

import { useTranslation } from './texts';

/**
 * Being the initial route, the start screen is what a caller sees when it opens the flow by its
 * name alone.
 */
export const VerifyDeviceRouter = () => (
  <FeatureStack initialRouteName="VerifyDeviceStart" name="VerifyDevice" />
);

/**
 * The start, owner selection and failure screens take all of these callbacks; the validation
 * screen and the info sheet pick the ones they need.
 */
function useWays() {
  const navigation = useStackNavigation<'VerifyDevice'>();
  return {
    // Goes back in the parent navigator, which takes the whole flow away. The same call on this
    // stack would step back by a single screen. Without a parent it does nothing.
    onClose: () => navigation.getParent()?.goBack(),
    navigateToInfoBottomSheet: () => navigation.navigate('VerifyDeviceInfoBottomSheet'),
    navigateToVerifyDeviceValidation: () => navigation.navigate('VerifyDeviceValidation'),
    // The owner's id travels as a route parameter, so that the failure screen knows whom the
    // failed check was for. It is undefined when no owner was chosen.
    navigateToVerifyDevicePersonaFailure: (uboId?: string) =>
      navigation.navigate('VerifyDevicePersonaFailure', { uboId }),
  };
}

/**
 * The notifications belong to actions offered on both the start and the failure screen, so both
 * spread this object into their translations.
 */
function useSharedTexts() {
  const { t } = useTranslation();
  return {
    a11yLabels: { closeButton: t('VERIFY_DEVICE.A11Y_LABELS.CLOSE_BUTTON') },
    personaSomethingWentWrongNotification: {
      title: t('VERIFY_DEVICE.PERSONA_SOMETHING_WENT_WRONG_NOTIFICATION.TITLE'),
      text: t('VERIFY_DEVICE.PERSONA_SOMETHING_WENT_WRONG_NOTIFICATION.TEXT'),
    },
    invalidPasskeyErrorNotification: {
      title: t('VERIFY_DEVICE.INVALID_PASSKEY_ERROR_NOTIFICATION.TITLE'),
      text: t('VERIFY_DEVICE.INVALID_PASSKEY_ERROR_NOTIFICATION.TEXT'),
    },
  };
}

/**
 * Adds the two destinations that start here: the owner selection and the sheet about passkeys.
 */
export function VerifyDeviceView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'VerifyDevice'>();
  return (
    <VerifyDevice
      {...useWays()}
      navigateToUboSelection={() => navigation.navigate('VerifyDeviceUboSelection')}
      navigateToVerifiedPasskeysBottomSheet={() =>
        navigation.navigate('VerifyDeviceVerifiedPasskeysBottomSheet')
      }
      translations={{
        ...useSharedTexts(),
        title: t('VERIFY_DEVICE.START.TITLE'),
        body: t('VERIFY_DEVICE.START.BODY'),
        whichPasskeysLink: t('VERIFY_DEVICE.START.WHICH_PASSKEYS'),
        buttons: {
          identity: t('VERIFY_DEVICE.START.IDENTITY_BUTTON_TEXT'),
          passkey: t('VERIFY_DEVICE.VERIFICATION_FAILURE.PASSKEY_BUTTON_TEXT'),
          manual: t('VERIFY_DEVICE.VERIFICATION_FAILURE.MANUAL_VERIFICATION_BUTTON_TEXT'),
        },
      }}
    />
  );
}

/**
 * Gets the callbacks alone; no texts are passed to the package for this screen.
 */
export const VerifyDeviceUboSelectionView = () => <UboSelection {...useWays()} />;

/**
 * Hands the owner's id from the route back to the package, so that trying again can concern the
 * same owner.
 */
export function VerifyDevicePersonaFailureView() {
  const { t } = useTranslation();
  return (
    <VerifyDevicePersonaFailure
      {...useWays()}
      translations={{
        ...useSharedTexts(),
        verificationFailure: {
          title: t('VERIFY_DEVICE.VERIFICATION_FAILURE.TITLE'),
          body: t('VERIFY_DEVICE.VERIFICATION_FAILURE.BODY'),
          tryAgainButtonText: t('VERIFY_DEVICE.VERIFICATION_FAILURE.TRY_AGAIN_BUTTON_TEXT'),
          orText: t('VERIFY_DEVICE.VERIFICATION_FAILURE.OR_TEXT'),
          passkeyButtonText: t('VERIFY_DEVICE.VERIFICATION_FAILURE.PASSKEY_BUTTON_TEXT'),
          manualVerificationButtonText: t(
            'VERIFY_DEVICE.VERIFICATION_FAILURE.MANUAL_VERIFICATION_BUTTON_TEXT',
          ),
        },
      }}
      uboId={useRouteParams<'VerifyDevicePersonaFailure'>().uboId}
    />
  );
}

export function VerifyDeviceValidationView() {
  const { t } = useTranslation();
  // Used for starting again: popTo returns to the start screen already in the stack, where a
  // navigate could leave this one reachable.
  const navigation = useStackNavigation<'VerifyDevice'>();
  // Takes just the two callbacks that this screen has a use for; it is given no way to the failure
  // screen.
  const { onClose, navigateToInfoBottomSheet } = useWays();
  return (
    <VerifyDeviceValidation
      navigateToInfoBottomSheet={navigateToInfoBottomSheet}
      onClose={onClose}
      onStartAgain={() => navigation.popTo('VerifyDeviceStart')}
      translations={{
        a11yLabels: useSharedTexts().a11yLabels,
        title: t('VERIFY_DEVICE.VERIFY_DEVICE_VALIDATION.TITLE'),
        body: t('VERIFY_DEVICE.VERIFY_DEVICE_VALIDATION.BODY'),
      }}
    />
  );
}

/**
 * Has two exits: goBack closes the sheet and returns to the screen beneath it, while onClose ends
 * the whole flow.
 */
export function VerifyDeviceInfoBottomSheetView() {
  const navigation = useStackNavigation<'VerifyDevice'>();
  return <VerifyDeviceInfoBottomSheet goBack={navigation.goBack} onClose={useWays().onClose} />;
}

/**
 * Purely informative: it gets texts and no callbacks.
 */
export function VerifyDeviceVerifiedPasskeysBottomSheetView() {
  const { t } = useTranslation();
  return (
    <VerifiedPasskeysBottomSheet
      translations={{
        title: t('VERIFY_DEVICE.VERIFIED_PASSKEYS_BOTTOM_SHEET.TITLE'),
        body: t('VERIFY_DEVICE.VERIFIED_PASSKEYS_BOTTOM_SHEET.BODY'),
      }}
    />
  );
}
