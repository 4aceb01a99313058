import { SECRET_MUTATION } from '@frontend/accounts-sdk';
import type { ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import type { PasswordChange } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { requestOptions } from '../initiator';
import { changePassword } from '../operations';
import { openSecurityArticle } from '../settings/articles';
import { trackingPlan } from '../trackingPlan';

export const ChangePasswordErrorType = {
  LoginFailed: 'Login failed',
  NewPasswordMatchesOldPassword: 'New password matches old password',
  WeakPassword: 'Weak password',
} as const;

export const useChangePassword = () =>
  useMutation({
    ...SECRET_MUTATION,
    mutationFn: (payload: PasswordChange) => changePassword({ payload, options: requestOptions }),
  });

export interface ChangePasswordErrors {
  notificationTitle?: string;
  notificationText?: string;
  notificationButtonPropsList?: Pick<ButtonProps, 'text' | 'onPress' | 'emphasis'>[];
  currentPasswordText?: string;
  retypePasswordText?: string;
}

export interface ChangePasswordFailureTranslations {
  learnMoreButtonText: string;
  errors: {
    weakPassword: string;
    invalidCurrentPassword: string;
    newPasswordSameAsCurrent: string;
    changePasswordFailedDescription: string;
    changePasswordFailed: string;
  };
}

/** Reports a failed change, and gives the one message that the screen shows for it. */
export function handleChangePasswordFailure(
  apiErrors: readonly { type?: string }[] | undefined,
  message: string,
  { errors, learnMoreButtonText }: ChangePasswordFailureTranslations,
): ChangePasswordErrors {
  if (message === ChangePasswordErrorType.WeakPassword) {
    void trackingPlan.passwordChangeFailed({ errorMessage: message });
    const onPress = () => openSecurityArticle('passwordRecommendations');
    return {
      notificationText: errors.weakPassword,
      notificationButtonPropsList: [{ text: learnMoreButtonText, onPress, emphasis: 'medium' }],
    };
  }
  const type = apiErrors?.[0]?.type;
  void trackingPlan.passwordChangeFailed({ errorMessage: type ?? 'Undefined errorType' });
  if (type === ChangePasswordErrorType.LoginFailed) {
    return { currentPasswordText: errors.invalidCurrentPassword };
  }
  if (type === ChangePasswordErrorType.NewPasswordMatchesOldPassword) {
    return { retypePasswordText: errors.newPasswordSameAsCurrent };
  }
  return {
    notificationTitle: errors.changePasswordFailedDescription,
    notificationText: errors.changePasswordFailed,
  };
}
