/*
 * Connects a number keyboard to a line of text, once set up for amounts and once for a PIN.
 */
import {
  NumberKeyboard,
  type NumberKeyboardProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * Holds what was typed as a string. Pressing 1, 2 and delete gives "1", "12" and "1" again;
 * deleting from an empty string leaves it empty. A dash stands in while nothing is typed.
 */
function Field(props: Pick<NumberKeyboardProps, 'decimalSeparator' | 'variant'>) {
  const [typed, setTyped] = useState('');
  return (
    <>
      <Text testID={`typed-${props.variant}`} textAlign="center" type="heading3">
        {typed || '–'}
      </Text>
      <NumberKeyboard
        {...props}
        onClear={() => setTyped('')}
        onDelete={() => setTyped(typed.slice(0, -1))}
        onPress={(value) => setTyped(typed + value)}
      />
    </>
  );
}

export default function NumberKeyboardSection() {
  return (
    <>
      <Example title="For an amount">
        <Field decimalSeparator="." variant="keypad" />
      </Example>
      <Example title="For a PIN">
        <Field variant="phone" />
      </Example>
    </>
  );
}
