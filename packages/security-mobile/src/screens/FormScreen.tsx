/*
 * Lays out a form: a navigation bar, a scrolling part with the title, the text and the fields, and
 * a footer with the error, the button and any other actions. The error sits in the footer, so it
 * stays next to the button however far the fields are scrolled. Taps handled by a control in the
 * scrolling part work while the keyboard is open, instead of only closing it. Values and checks
 * belong to the caller.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import {
  Button,
  KeyboardAwareScreen,
  Layout,
  Notification,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { Form } from './Form';

export interface FormScreenProps {
  title: string;
  text?: string;
  onBack?: () => void;
  onClose?: () => void;
  /** The fields. */
  children: ReactNode;
  /** What went wrong with the whole; an error of one field stands below the field. */
  error?: string;
  buttonText: string;
  /**
   * Wired to the button alone. A field that should also submit from the keyboard has to be given
   * the same function by the caller.
   */
  onSubmit: () => void;
  isSubmitting: boolean;
  /**
   * Separate from `isSubmitting`, which only sets the button's loading state.
   */
  isSubmitDisabled?: boolean;
  isModal?: boolean;
  /** Below the button. */
  otherActions?: ReactNode;
  testID?: string;
}

/** A few fields and one button, which stays above the keyboard. */
export const FormScreen = ({
  title,
  text,
  onBack,
  onClose,
  children,
  error,
  buttonText,
  onSubmit,
  isSubmitting,
  isSubmitDisabled,
  isModal,
  otherActions,
  testID,
}: FormScreenProps) => (
  <KeyboardAwareScreen
    footer={
      <Layout gap={3} spacingBottom={4} spacingHorizontal={5} spacingTop={3}>
        {error && (
          <Layout accessibilityRole="alert">
            <Notification icon={WarningCircle} text={error} tone="negative" />
          </Layout>
        )}
        <Button
          disabled={isSubmitDisabled}
          fullWidth
          loading={isSubmitting}
          onPress={onSubmit}
          size="xxl"
          text={buttonText}
        />
        {otherActions}
      </Layout>
    }
    header={<Screen.NavBar onBack={onBack} onClose={onClose} />}
    isModal={isModal}
    scrollable
    spacingHorizontal={5}
    testID={testID}
  >
    <Screen.ScrollView keyboardShouldPersistTaps="handled">
      <Layout gap={2} spacingBottom={6} spacingTop={4}>
        <Text accessibilityRole="header" type="editorial4">
          {title}
        </Text>
        {text && <Text tone="neutral">{text}</Text>}
      </Layout>
      <Form>
        <Layout gap={3}>{children}</Layout>
      </Form>
    </Screen.ScrollView>
  </KeyboardAwareScreen>
);
