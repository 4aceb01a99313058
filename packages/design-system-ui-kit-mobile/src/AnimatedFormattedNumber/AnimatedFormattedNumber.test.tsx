/*
 * Checks the rolling number at three levels: how a text is cut and compared, which directions and
 * colour a change of value hands down, and what a screen reader can still find. The inner text
 * view is mocked so that its props can be read, and the last test fetches the real one.
 */
import { render, screen } from '@testing-library/react';
import { AnimatedFormattedNumberVDS } from './AnimatedFormattedNumber';
import { AnimatedTextUpdate } from './AnimatedTextUpdate';
import { changedGlyphs, splitGlyphs } from './splitGlyphs';

jest.mock('./AnimatedTextUpdate', () => ({ AnimatedTextUpdate: jest.fn(() => null) }));

it('moves only the digits that differ', () => {
  expect(splitGlyphs('$1,250.00 USD')).toEqual([
    '$',
    '1',
    ',',
    '2',
    '5',
    '0',
    '.',
    '0',
    '0',
    ' USD',
  ]);
  // One right-to-left character keeps the whole text in a single piece.
  expect(splitGlyphs('١٢٣ د.إ.')).toEqual(['١٢٣ د.إ.']);
  // The fourth place had nothing before, so it replaces an empty text, which still counts as a
  // change.
  expect(changedGlyphs('$19', '$240')).toEqual([
    { text: '$' },
    { text: '2', replaced: '1' },
    { text: '4', replaced: '9' },
    { text: '0', replaced: '' },
  ]);
});

it('rolls by the change and flashes by the sign of the value', () => {
  const last = () => {
    const props = jest.mocked(AnimatedTextUpdate).mock.lastCall?.[0];
    return [
      props?.text,
      props?.animationVerticalDirection,
      props?.animationHorizontalDirection,
      props?.animateInColor,
    ];
  };
  const format = (value: number) => `${value}%`;
  const { rerender } = render(<AnimatedFormattedNumberVDS value={5} formatter={format} />);
  expect(last()).toEqual(['5%', 'down', 'rtl', '#08734D']);
  rerender(<AnimatedFormattedNumberVDS value={-2} formatter={format} />);
  expect(last()).toEqual(['-2%', 'up', 'ltr', '#B82732']);
  rerender(<AnimatedFormattedNumberVDS value={-1} formatter={format} isApprox noFadeColor />);
  // From -2 to -1 the number rises, so it rolls down although its sign is negative.
  expect(last()).toEqual(['≈ -1%', 'down', 'rtl', undefined]);
});

it('speaks the whole number', () => {
  const { AnimatedTextUpdate: Real } = jest.requireActual('./AnimatedTextUpdate');
  render(
    <Real
      text="$1,250.00"
      style={{ fontSize: 20 }}
      textUpdateStrategy="ltr"
      animationVerticalDirection="up"
      animationHorizontalDirection="ltr"
    />,
  );
  // The drawn digits are separate texts, so only the unseen copy matches the whole string, and it
  // must stay outside the hidden layer.
  expect(screen.getByText('$1,250.00').closest('[aria-hidden]')).toBeNull();
});
