/*
 * The address input of the sign-up screens: its submit key keeps the focus for the caller to move
 * on, and the caller's props come last to override the defaults.
 */
import type { TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import { OnboardingTextInput } from '../components/slots';
import { useTranslation } from '../texts';

export function EmailField(props: TextInputProps) {
  const { t } = useTranslation();
  return (
    <OnboardingTextInput
      autoCapitalize="none"
      autoComplete="email"
      autoCorrect={false}
      inputMode="email"
      label={t('ONBOARDING.EMAIL.LABEL')}
      returnKeyType="next"
      submitBehavior="submit"
      {...props}
    />
  );
}
