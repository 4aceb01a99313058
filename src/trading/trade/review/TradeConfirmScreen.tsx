/*
 * Lays out a confirmation: details and disclaimers scroll, while the prompt and the button stay in
 * a footer. It holds no state; the caller passes in finished elements.
 */
import {
  Actions,
  KeyboardAwareScreen,
  Layout,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { useTranslation } from './texts';

interface TradeConfirmScreenProps {
  Details: ReactNode;
  Disclaimers: ReactNode;
  /** What must be answered first, right above the button. */
  Prompt?: ReactNode;
  /** It is given `onSubmit` as its `onPress`. */
  Submit: ReactElement<{ onPress?: () => void }>;
  /**
   * Put onto `Submit` with `cloneElement`, so it replaces an `onPress` which that element already
   * has. `Submit` must therefore be a single element whose component passes `onPress` on to
   * something that can be pressed.
   */
  onSubmit: () => void;
  /** Nothing while the customer can't leave. */
  onBack?: () => void;
}

export function TradeConfirmScreen({
  Details,
  Disclaimers,
  Prompt,
  Submit,
  onSubmit,
  onBack,
}: TradeConfirmScreenProps) {
  const { t } = useTranslation();
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          {Prompt}
          {cloneElement(Submit, { onPress: onSubmit })}
        </Actions>
      }
      header={<Screen.NavBar onBack={onBack} title={t('PTL.CONFIRM.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="ReviewScreen"
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">
        <Layout gap={4}>
          {Details}
          {Disclaimers}
        </Layout>
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
