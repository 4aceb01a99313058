/*
 * Binds the credential forms of the security package to this app's navigation and step-up
 * requests, and gives the password form its texts. Changing an email runs over three routes:
 * SetUpYourEmailAddress leads to ChangeEmailNewEmail, and that to ChangeEmailVerification. No
 * address travels in the route params between these steps.
 */
import * as security from '@frontend/security-mobile';
import { useCloseThen, useRouteParams, useStackNavigation } from '../../../base/navigation';
import { useStepUpRequest } from '../stepUp/useStepUpRequest';
import { useTranslation } from './texts';

const useNavigation = useStackNavigation<'SecuritySettings'>;

export function ChangePassword() {
  const { t } = useTranslation();
  const close = useCloseThen();
  return (
    <security.ChangePassword
      {...useStepUpRequest('stepup/changePassword')}
      onBack={() => close()}
      onChangePasswordSuccess={() => {
        // A changed password leaves nothing to do here, so the screen closes and the toast
        // confirms the change afterwards.
        close();
        security.showSuccessToast(t('CHANGE_PASSWORD.SUCCESS'));
      }}
      translations={{
        title: t('CHANGE_PASSWORD.TITLE'),
        text: t('CHANGE_PASSWORD.TEXT'),
        currentPasswordLabel: t('CHANGE_PASSWORD.CURRENT_PASSWORD_LABEL'),
        currentPasswordMissing: t('CHANGE_PASSWORD.CURRENT_PASSWORD_MISSING'),
        submitButtonText: t('CHANGE_PASSWORD.SUBMIT'),
        learnMoreButtonText: t('CHANGE_PASSWORD.LEARN_MORE'),
        errors: {
          weakPassword: t('CHANGE_PASSWORD.ERRORS.WEAK_PASSWORD'),
          invalidCurrentPassword: t('CHANGE_PASSWORD.ERRORS.INVALID_CURRENT_PASSWORD'),
          newPasswordSameAsCurrent: t('CHANGE_PASSWORD.ERRORS.SAME_AS_CURRENT'),
          changePasswordFailedDescription: t('CHANGE_PASSWORD.ERRORS.FAILED_DESCRIPTION'),
          changePasswordFailed: t('CHANGE_PASSWORD.ERRORS.FAILED'),
        },
      }}
    />
  );
}

/**
 * The route may be opened without params, and idpProvider is then undefined. The connected Apple
 * and Google panels open it with 'apple' or 'google'.
 */
export const SetPassword = () => (
  <security.SetPassword
    {...useStepUpRequest('stepup/setPassword')}
    idpProvider={useRouteParams<'SetPassword'>()?.idpProvider}
    onBack={useNavigation().goBack}
  />
);

export const SetMasterKey = () => (
  <security.SetMasterKey
    {...useStepUpRequest('stepup/setMasterKey')}
    onBack={useNavigation().goBack}
  />
);

export function SetUpYourEmailAddress() {
  const navigation = useNavigation();
  return (
    <security.SetUpYourEmailAddress
      onPressBack={navigation.goBack}
      onPressContinue={() => navigation.navigate('ChangeEmailNewEmail')}
    />
  );
}

/**
 * Of the three email steps, this is the one that carries the step-up request.
 */
export function ChangeEmailNewEmail() {
  const navigation = useNavigation();
  return (
    <security.ChangeEmailNewEmail
      {...useStepUpRequest('stepup/changeEmail')}
      onPressBack={navigation.goBack}
      onPressContinue={() => navigation.navigate('ChangeEmailVerification')}
    />
  );
}

/**
 * SecurityScreen is a root route, so success leaves the whole settings stack, and going back does
 * not lead into the finished steps.
 */
export function ChangeEmailVerification() {
  const navigation = useNavigation();
  return (
    <security.ChangeEmailVerification
      onChangeEmailSuccess={() => navigation.popTo('SecurityScreen')}
      onPressBack={navigation.goBack}
    />
  );
}
