/*
 * Handles a one-time code with an input that submits once its digits are filled, and a control
 * that requests another code after a countdown. The two share no state, and each reaches the form
 * through the collection context. The input submits the form's answers, while the resend control
 * sends just its own key with the value `true`.
 */
import { CheckCircle } from '@frontend/design-system-icons';
import {
  Button,
  CodeInput,
  type CodeInputHandle,
  Layout,
  Text,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useRef, useState } from 'react';
import { useKycFlowCollectionContext } from '../collectionContext';
import { translationDelegator } from '../texts/translationDelegator';
import type { FieldProps } from './FieldFrame';
import { getErrorText, getFieldName } from './fieldTexts';

export function SchemaOTPField(props: FieldProps<string> & { digits?: number }) {
  // An explicit `digits` wins over the field's `maxLength`, and 6 is used when neither is set.
  const { field, digits = field.maxLength ?? 6, value, onChange, onBlur } = props;
  const { onSubmit } = useKycFlowCollectionContext();
  const input = useRef<CodeInputHandle>(null);
  // The input keeps its own digits, and those that were refused are cleared from outside.
  useEffect(() => input.current?.setValue(value ?? ''), [value]);
  // Kept in a ref so that unmounting before the timeout fires cancels the submit.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (
    <Layout justify="center" spacingBottom={4} spacingHorizontal={digits < 5 ? 10 : 0}>
      <CodeInput
        accessibilityLabel={getFieldName(props)}
        blurOnFilled
        error={getErrorText(props)}
        numberOfDigits={digits}
        onBlur={onBlur}
        onChangeText={onChange}
        onFilled={() => {
          // The zero delay puts the submit after the current event, which gives the change made by
          // the last digit a chance to reach the form first.
          timer.current = setTimeout(() => onSubmit(), 0);
        }}
        ref={input}
      />
    </Layout>
  );
}

const RESEND_DELAY_MS = 56_000;

interface RefreshFieldProps {
  name?: string;
  fieldKey?: string;
  label?: string;
}

export function SchemaRefreshField({ name, fieldKey = name, label }: RefreshFieldProps) {
  const { onSubmitCustom, isSubmitting } = useKycFlowCollectionContext();
  const [remainingMs, setRemainingMs] = useState(RESEND_DELAY_MS);
  useEffect(() => {
    const mountedAt = Date.now();
    const timer = setInterval(() => {
      // Measured against the clock instead of counted in ticks, so late ticks do not stretch the
      // wait. Ten seconds after mounting, 46,000 ms remain, and from 56 seconds on the value is
      // held at 0, which stops the timer.
      const remaining = Math.max(0, RESEND_DELAY_MS - (Date.now() - mountedAt));
      setRemainingMs(remaining);
      if (remaining === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, []);

  const { getFormValue } = translationDelegator;
  async function resend() {
    // Without a key nothing is sent, and the toast appears only if the submit gives a truthy
    // result.
    if (!fieldKey || !(await onSubmitCustom({ [fieldKey]: true }))) return;
    ToastService.show({
      tone: 'positive',
      icon: CheckCircle,
      title: getFormValue('resend_code.sent'),
    });
  }

  // An empty label falls back as well. The waiting text is looked up under the same key with
  // `Throttled` added, so a custom label needs a text for both.
  const labelKey = label || 'resend_code.label';
  return (
    <Layout align="center" justify="center" style={{ width: '100%', height: 50 }}>
      {remainingMs > 0 ? (
        <Text textAlign="center" tone="neutral" type="body1">
          {getFormValue(`${labelKey}Throttled`, { countdown: Math.floor(remainingMs / 1000) })}
        </Text>
      ) : (
        <Button
          alignSelf="center"
          disabled={isSubmitting}
          emphasis="medium"
          onPress={() => void resend()}
          size="lg"
          text={getFormValue(labelKey)}
          tone="primary"
        />
      )}
    </Layout>
  );
}
