/*
 * Covers what a notification does when it is closed or one of its buttons is pressed, and the
 * measures its style hook returns. The press tests record calls in arrays, so both the choice of
 * handler and the order of calls are checked.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import { Notification, useNotificationStyles } from './index';

it.each([
  ['onClose alone when both handlers are given', { onClose: true, onDismiss: true }, ['onClose']],
  ['onDismiss when it is alone', { onDismiss: true }, ['onDismiss']],
  ['nothing, since without a handler there is no close button', {}, []],
])('closing calls %s', (_, given, expected) => {
  // Only the keys of `given` matter: each becomes a handler that records its own name, so the
  // result shows which one ran.
  const called: string[] = [];
  const handlers = Object.fromEntries(
    Object.keys(given).map((key) => [key, () => called.push(key)]),
  );
  render(<Notification text="Prices are delayed" {...handlers} />);
  const close = screen.queryByRole('button', { name: 'Close' });
  // The query returns null instead of throwing, which the case without handlers needs: nothing is
  // pressed and the list stays empty.
  if (close) fireEvent.click(close);
  expect(called).toEqual(expected);
});

// The notification is pressable as a whole here, so the last check shows that a press on the inner
// button does not also count as a press on the box.
it('lets a button do its work first and then close the notification', () => {
  const calls: string[] = [];
  const onPress = jest.fn();
  render(
    <Notification
      buttonPropsList={[{ text: 'Retry', onPress: () => calls.push('retry') }]}
      closeOnPress
      onClose={() => calls.push('close')}
      onPress={onPress}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Retry' }));
  expect(calls).toEqual(['retry', 'close']);
  expect(onPress).not.toHaveBeenCalled();
});

// `toBe` compares the element itself, not its looks. Keying buttons by their text would replace
// the element here and lose a press in progress.
it('keeps a button, and so a press of it, while the amount that it names changes', () => {
  const offer = (amount: string) => <Notification buttonPropsList={[{ text: `Sell ${amount}` }]} />;
  const { rerender } = render(offer('0.2'));
  const button = screen.getByRole('button', { name: 'Sell 0.2' });
  rerender(offer('0.1'));
  expect(screen.getByRole('button', { name: 'Sell 0.1' })).toBe(button);
});

// Inline buttons need no space above them, while stacked ones stand 12 below the text.
it.each([
  ['md', 'inline', { paddingHorizontal: 16, buttonSpacingTop: 0, textType: 'body3' }],
  ['lg', 'stacked', { paddingHorizontal: 20, buttonSpacingTop: 12, textType: 'body1' }],
] as const)('reads the measures of size %s, %s', (size, direction, expected) => {
  const { result } = renderHook(() => useNotificationStyles({ size, direction }));
  expect(result.current).toMatchObject(expected);
});
