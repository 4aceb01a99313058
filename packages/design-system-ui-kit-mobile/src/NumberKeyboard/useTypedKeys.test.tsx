/*
 * Checks which dialogs on the page keep typed keys from a keypad that stands outside them. A
 * visible one does; one inside an `aria-hidden` part does not count.
 */
import { fireEvent, render } from '@testing-library/react';
import { useRef } from 'react';
import type { View } from 'react-native';
import { useTypedKeys } from './useTypedKeys';

function Keypad({ onKey }: { onKey: (key: string) => boolean }) {
  const keypad = useRef<HTMLDivElement>(null);
  useTypedKeys(keypad as never as React.RefObject<View | null>, onKey);
  return <div ref={keypad} />;
}

test.each([
  ['a sheet that stands over the keypad', false],
  ['the sheet of a screen that is covered itself', true],
])('with %s, typed keys are taken: %s', (_, isTaken) => {
  const onKey = jest.fn(() => true);
  render(
    <>
      <div aria-hidden={isTaken}>
        <div aria-modal="true" role="dialog" />
      </div>
      <Keypad onKey={onKey} />
    </>,
  );
  // The body is neither a field nor a control, so only the dialog decides whether `onKey` is
  // called.
  fireEvent.keyDown(document.body, { key: '5' });
  expect(onKey).toHaveBeenCalledTimes(isTaken ? 1 : 0);
});
