/*
 * Draws the number pad shared by choosing and entering a passcode. Key presses build up the digits
 * in a ref, and a count in state drives the step indicator. The last digit hands the whole
 * passcode to the caller, and the pad empties once the caller's promise settles.
 */
import {
  Actions,
  Layout,
  NumberKeyboard,
  OtherAction,
  PlainScreen,
  StepIndicator,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRef, useState } from 'react';
import { APP_PIN_LENGTH } from '../appPin';
import { useTranslation } from './texts';

interface PasscodePadProps {
  title: string;
  text: string;
  /** In place of the text. */
  error?: string;
  /** The pad stays full, and takes no keys, until this is done. */
  onComplete: (passcode: string) => Promise<void>;
  onSignOut: () => void;
}

export function PasscodePad({ title, text, error, onComplete, onSignOut }: PasscodePadProps) {
  const { t } = useTranslation();
  // Keys can come faster than the screen is drawn.
  const digits = useRef('');
  const [count, setCount] = useState(0);

  function enter(next: string) {
    // The ref is the truth and the state only redraws: two quick presses of 1 and 2 give 12, where
    // digits read from the last render could lose the 1.
    digits.current = next;
    setCount(next.length);
  }

  function edit(next: string) {
    // Also blocks deleting while the caller is busy, so one full entry is reported once.
    if (digits.current.length === APP_PIN_LENGTH) return;
    enter(next);
    // Empties the pad whether the passcode was accepted or not, which opens it for the next entry.
    if (next.length === APP_PIN_LENGTH) void onComplete(next).finally(() => enter(''));
  }

  return (
    <PlainScreen
      footer={
        <Actions>
          <NumberKeyboard
            onDelete={() => edit(digits.current.slice(0, -1))}
            onPress={(digit) => edit(digits.current + digit)}
            variant="phone"
          />
          <OtherAction onPress={onSignOut} text={t('PASSCODE.SIGN_OUT')} />
        </Actions>
      }
      hasSafeArea
      spacingHorizontal={7}
      testID="passcode"
    >
      <Layout align="center" flex gap={8} justify="center">
        <Layout gap={2}>
          <Text accessibilityRole="header" textAlign="center" type="editorial4">
            {title}
          </Text>
          <Text aria-live="polite" textAlign="center" tone={error ? 'negative' : 'neutral'}>
            {error ?? text}
          </Text>
        </Layout>
        <StepIndicator current={count} total={APP_PIN_LENGTH} />
      </Layout>
    </PlainScreen>
  );
}
