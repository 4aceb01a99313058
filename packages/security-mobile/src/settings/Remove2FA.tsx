/*
 * Asks for confirmation before a two-factor method is removed, and holds the notice shown when the
 * last one has to stay. Pressing the button starts `useGuardedChange`, whose `change` receives the
 * step-up token and sends the removal through `removeMethod`, so the cached settings are renewed
 * there. The outcome leaves through the success and error callbacks.
 */
import { useRemoveTwoFactorConfiguration } from '@frontend/accounts-sdk';
import { Button, Layout, MainAction, Text } from '@frontend/design-system-ui-kit-mobile';
import type { SecurityProblem } from '../problems';
import type { StepUpProps } from '../step-up/stepUpRequest';
import { useGuardedChange } from '../step-up/useGuardedChange';
import type { MethodParams } from './MethodList';
import { useSettingsChange } from './useSettingsChange';

/**
 * Draws nothing unless both label and value are non-empty, so a method without a name leaves no
 * bare label behind.
 */
const Detail = ({ label, value }: { label?: string; value?: string }) =>
  label && value ? (
    <Layout gap={1}>
      <Text tone="neutral" type="body3">
        {label}
      </Text>
      <Text numberOfLines={3}>{value}</Text>
    </Layout>
  ) : null;

interface Remove2FAProps extends MethodParams, StepUpProps {
  onPressRemoveSuccess: () => void;
  onPressRemoveError: (problem: SecurityProblem) => void;
  translations: {
    text: string;
    removeButtonText: string;
    nameLabel?: string;
    descriptionLabel?: string;
  };
}

export function Remove2FA({ id, translations, ...props }: Remove2FAProps) {
  // The promise form is needed because `removeMethod` waits for the request and turns its
  // rejection into a problem.
  const { mutateAsync: remove } = useRemoveTwoFactorConfiguration();
  const { removeMethod } = useSettingsChange();
  const { start, isChanging } = useGuardedChange({
    ...props,
    action: 'stepup/remove2FA',
    // The id is used twice: in the request, and by `removeMethod` to check whether the method is
    // gone and to take it out of the cached list.
    change: (stepUpToken) => removeMethod(id, () => remove({ id, stepUpToken })),
    onSuccess: props.onPressRemoveSuccess,
    onProblem: props.onPressRemoveError,
  });
  return (
    <Layout gap={5} testID={`remove-${props.tfaType}`}>
      <Text tone="neutral">{translations.text}</Text>
      <Detail label={translations.nameLabel} value={props.name} />
      <Detail label={translations.descriptionLabel} value={props.description} />
      <MainAction
        loading={isChanging}
        onPress={start}
        spacingTop={2}
        text={translations.removeButtonText}
        tone="negative"
      />
    </Layout>
  );
}

interface CannotRemoveLast2FAMethodProps {
  translations: { text: string; gotItButtonText: string };
  onPressGotIt: () => void;
}

export const CannotRemoveLast2FAMethod = ({
  translations,
  onPressGotIt,
}: CannotRemoveLast2FAMethodProps) => (
  <Layout gap={7}>
    <Text tone="neutral">{translations.text}</Text>
    <Button onPress={onPressGotIt} size="xl" text={translations.gotItButtonText} />
  </Layout>
);
