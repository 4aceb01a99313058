import { fireEvent, render, screen } from '@testing-library/react';
import { Touchable } from './Touchable';

it('reports and shows its pressed state, and is quiet while disabled', () => {
  const onPressedChange = jest.fn();
  const touchable = (disabled: boolean) => (
    <Touchable
      accessibilityLabel="Card"
      accessibilityState={{ selected: true }}
      activeScale={0.9}
      disabled={disabled}
      onPressedChange={({ nativeEvent }) => onPressedChange(nativeEvent.value)}
    />
  );
  const { rerender } = render(touchable(false));
  const card = screen.getByRole('button', { name: 'Card' });
  expect(card.getAttribute('aria-selected')).toBe('true');

  fireEvent.keyDown(card, { key: 'Enter' });
  expect(card.style.transform).toBe('scale(0.9)');
  fireEvent.keyUp(card, { key: 'Enter' });
  expect(card.style.transform).toBe('');
  expect(onPressedChange.mock.calls).toEqual([[true], [false]]);

  rerender(touchable(true));
  fireEvent.keyDown(card, { key: 'Enter' });
  expect(onPressedChange).toHaveBeenCalledTimes(2);
});
