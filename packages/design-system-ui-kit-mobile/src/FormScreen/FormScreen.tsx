import { useIsDense } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { Layout } from '../Layout';
import { KeyboardAwareScreen, Screen } from '../Screen';
import { Text } from '../Text';
import { Actions, MainAction } from './actions';
import { ErrorNotice } from './ErrorNotice';
import { Form } from './Form';

export interface FormScreenProps {
  title: string;
  text?: string;
  onBack?: () => void;
  onClose?: () => void;
  /** In place of the plain bar with those two. */
  header?: ReactNode;
  /** The fields. */
  children: ReactNode;
  /** What went wrong with the whole; an error of one field stands below the field. */
  error?: string;
  buttonText: string;
  onSubmit: () => void;
  isSubmitting: boolean;
  isSubmitDisabled?: boolean;
  isModal?: boolean;
  /** False inside a frame that keeps clear of the device's edges itself. */
  isSafeArea?: boolean;
  /** Below the button. */
  otherActions?: ReactNode;
  testID?: string;
}

type FormFrameProps = Pick<
  FormScreenProps,
  'title' | 'text' | 'header' | 'children' | 'isModal' | 'testID'
> & { footer: ReactNode; onSubmit?: () => void };

const MARGINS = { spacingBottom: 6, spacingTop: 4 } as const;
const DENSE_MARGINS = { spacingBottom: 4, spacingTop: 2 } as const;

/** For a form that brings its own bar and buttons. */
export const FormFrame = ({ title, text, onSubmit, children, ...screen }: FormFrameProps) => (
  <KeyboardAwareScreen {...screen} scrollable spacingHorizontal={5}>
    <Screen.ScrollView keyboardShouldPersistTaps="handled">
      <Layout gap={2} {...(useIsDense() ? DENSE_MARGINS : MARGINS)}>
        <Text accessibilityRole="header" type="editorial4">
          {title}
        </Text>
        {text && <Text tone="neutral">{text}</Text>}
      </Layout>
      <Form onSubmit={onSubmit}>
        <Layout gap={3}>{children}</Layout>
      </Form>
    </Screen.ScrollView>
  </KeyboardAwareScreen>
);

/** A few fields and one button, which stays above the keyboard. */
export const FormScreen = ({
  onBack,
  onClose,
  header,
  error,
  buttonText,
  onSubmit,
  isSubmitting,
  isSubmitDisabled,
  isSafeArea,
  otherActions,
  ...frame
}: FormScreenProps) => (
  <FormFrame
    {...frame}
    onSubmit={isSubmitting || isSubmitDisabled ? undefined : onSubmit}
    footer={
      <Actions>
        <ErrorNotice text={error} />
        <MainAction
          disabled={isSubmitDisabled}
          loading={isSubmitting}
          onPress={onSubmit}
          text={buttonText}
        />
        {otherActions}
      </Actions>
    }
    header={header ?? <Screen.NavBar hasSafeArea={isSafeArea} onBack={onBack} onClose={onClose} />}
  />
);
