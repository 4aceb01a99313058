/*
 * Wraps a screen, keyboard-aware or plain, with a navigation bar built from a title key and the
 * back and close handlers. `header`, `tone` and `hasSafeArea` are set after the caller's props are
 * spread, so values passed for them have no effect.
 */
import { isConsumer } from '@frontend/design-system-core';
import {
  KeyboardAwareScreen,
  Screen,
  type ScreenProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useGate } from '@frontend/statsig';
import { translateText } from '../schema-components/texts/textKeys';

declare global {
  interface DeclaredExperiments {
    enableconsumeroboverhaul: 'gate';
  }
}

export interface ScreenWrapperProps extends ScreenProps {
  onBack?: () => void;
  onClose?: () => void;
  isKeyboardAware?: boolean;
  titleTx?: string;
}

export function ScreenWrapperWithHeader({
  onBack,
  onClose,
  isKeyboardAware,
  titleTx = '',
  ...screen
}: ScreenWrapperProps) {
  // The gate comes first in the condition so that its hook runs on every render, whatever
  // `isConsumer` is.
  const hasNewHeader = useGate('enableconsumeroboverhaul').value && isConsumer;
  const title = translateText(titleTx);
  // These are two component types, so changing `isKeyboardAware` on a mounted screen remounts its
  // children and loses their state.
  const Frame = isKeyboardAware ? KeyboardAwareScreen : Screen;
  const centredTitle = (
    <Text numberOfLines={1} textAlign="center" tone="neutral" type="body2">
      {title}
    </Text>
  );
  return (
    <Frame
      {...screen}
      hasSafeArea={false}
      header={
        <Screen.NavBar
          headerCenter={hasNewHeader ? centredTitle : undefined}
          onBack={onBack}
          onClose={onClose}
          title={title || undefined}
        />
      }
      tone="neutral"
    />
  );
}
