/*
 * Adapts two passkey promotion screens of the shared security package to this app. A common hook
 * gathers the step-up request, e-mail, closing behaviour and shared texts, and each view adds the
 * texts that its own screen needs.
 */
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { PasskeyPromotion, PasskeyPromotionAfterDeviceApproval } from '@frontend/security-mobile';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { useStepUpRequest } from '../stepUp/useStepUpRequest';
import { useTranslation } from './texts';

/**
 * The e-mail is undefined until the account settings are in the store.
 */
function usePromotion() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return {
    ...useStepUpRequest('stepup/addPasskey2FA'),
    email: useSelector(accountSettingsSelector)?.email,
    // With no screen to go back to, goBack would have no effect and the customer would be stuck,
    // so closing leads to the Home tab instead.
    onPressClose: () =>
      navigation.canGoBack()
        ? navigation.goBack()
        : navigation.popTo('HomeTabs', { screen: 'Home' }),
    translations: {
      title: t('PASSKEY_PROMOTION.TITLE'),
      addPasskeyButtonText: t('PASSKEY_PROMOTION.ADD_PASSKEY_BUTTON'),
      learnMoreText: t('PASSKEY_PROMOTION.LEARN_MORE'),
      skipButtonText: t('PASSKEY_PROMOTION.SKIP_BUTTON'),
      addPasskey: {
        successButtonText: t('PASSKEY_PROMOTION.ADD_PASSKEY.SUCCESS_BUTTON_TEXT'),
        errorToastTitle: t('PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TITLE'),
        errorToastText: t('PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TEXT'),
      },
    },
  };
}

export function PasskeyPromotionView() {
  const { t } = useTranslation();
  // translations is taken out of the rest so that it can be merged below. Passing a second
  // translations prop after the spread would otherwise replace the shared texts whole.
  const { translations, ...promotion } = usePromotion();
  return (
    <PasskeyPromotion
      {...promotion}
      translations={{
        ...translations,
        heading: {
          AuthenticatorApp: t('PASSKEY_PROMOTION.AUTHENTICATOR_APP_HEADING'),
          LegacyMethod: t('PASSKEY_PROMOTION.LEGACY_METHOD_HEADING'),
          No2FA: t('PASSKEY_PROMOTION.NO_2FA_HEADING'),
        },
        description: t('PASSKEY_PROMOTION.DESCRIPTION'),
        justAFewSeconds: t('PASSKEY_PROMOTION.JUST_A_FEW_SECONDS'),
      }}
    />
  );
}

export function PasskeyPromotionAfterDeviceApprovalView() {
  const { t } = useTranslation();
  // The same split as in PasskeyPromotionView, with texts about skipping the approval by e-mail in
  // place of the headings for each kind of second factor.
  const { translations, ...promotion } = usePromotion();
  return (
    <PasskeyPromotionAfterDeviceApproval
      {...promotion}
      translations={{
        ...translations,
        fasterSignIn: t('PASSKEY_PROMOTION.FASTER_SIGN_IN'),
        skipDeviceApprovalTitle: t('PASSKEY_PROMOTION.SKIP_DEVICE_APPROVAL_TITLE'),
        skipDeviceApproval: t('PASSKEY_PROMOTION.SKIP_DEVICE_APPROVAL'),
      }}
    />
  );
}
