import type { SpacingProps } from '@frontend/design-system-core';
import { Layout, NumberKeyboard } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useDecimalSeparator } from './useDecimalSeparator';

export interface FullScreenNumberInputKeyboardProps extends SpacingProps {
  onKeyPress: (key: string) => void;
  /** Without it there is no decimal key. */
  onAddDecimalPress?: () => void;
  onDeleteCharacterPress: () => void;
  onDeleteAllCharactersPress: () => void;
  /** Above the keys. */
  keyboardOptions?: ReactNode;
}

/** The design system's keypad, for amounts. */
export function FullScreenNumberInputKeyboard({
  onKeyPress,
  onAddDecimalPress,
  onDeleteCharacterPress,
  onDeleteAllCharactersPress,
  keyboardOptions,
  ...spacing
}: FullScreenNumberInputKeyboardProps) {
  const separator = useDecimalSeparator();
  return (
    <Layout {...spacing}>
      {keyboardOptions}
      <NumberKeyboard
        decimalSeparator={onAddDecimalPress && separator}
        onClear={onDeleteAllCharactersPress}
        onDelete={onDeleteCharacterPress}
        onPress={(key) => (key === separator ? onAddDecimalPress?.() : onKeyPress(key))}
        spacingHorizontal={5}
      />
    </Layout>
  );
}
