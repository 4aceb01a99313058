/*
 * Covers the avatar's diameter and text scaling, its initials, and the touch area of one that can
 * be pressed.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import { Avatar } from '.';
import { useAvatarStyle } from './useAvatarStyle';

// Size `md` is 48 points wide, so 96 doubles its text from 24 to 48 and its line from 31.2 to
// 62.4. Zero, negative, NaN and infinite overrides fall back to 48.
test.each([
  [96, 96, 48, 62.4],
  [undefined, 48, 24, 31.2],
  [0, 48, 24, 31.2],
  [-5, 48, 24, 31.2],
  [Number.NaN, 48, 24, 31.2],
  [Number.POSITIVE_INFINITY, 48, 24, 31.2],
])('with an override of %d the diameter is %d', (override, diameter, fontSize, lineHeight) => {
  const { avatarStyle, textStyle } = renderHook(() => useAvatarStyle('md', override)).result
    .current;
  expect(avatarStyle).toMatchObject({ width: diameter, borderRadius: diameter / 2 });
  expect(textStyle).toMatchObject({ fontSize, lineHeight });
});

test('initials are the first two letters of the trimmed text', () => {
  const { container } = render(
    <>
      <Avatar text=" dm " />
      <Avatar text=" k " />
    </>,
  );
  // Both avatars are read as one string: "DM" from the first, then "K" from a name of one letter.
  expect(container.textContent).toBe('DMK');
});

test('a small avatar that can be pressed is large enough for a finger', () => {
  const onPress = jest.fn();
  render(<Avatar text="Dana" size="sm" onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Dana' });
  fireEvent.click(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  // Padding of 6 on both sides brings the 32 points of `sm` to 44.
  expect(getComputedStyle(button).paddingTop).toBe('6px');
});
