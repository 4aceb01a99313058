import type { MouseEvent } from 'react';
import type { ViewProps } from 'react-native';
import { keyboardProps } from './keyboardProps';

export function activationProps(activate: () => void): ViewProps {
  // A screen reader's click has no count of presses; that of a mouse or a finger has.
  const pointerless = { onClick: ({ detail }: MouseEvent) => detail === 0 && activate() };
  return { ...keyboardProps({ Enter: activate, ' ': activate }), ...pointerless, role: 'button' };
}
