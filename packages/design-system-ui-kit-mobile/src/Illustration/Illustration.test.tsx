/*
 * Checks that an illustration takes its image from the theme, accepts image files as well as drawn
 * ones, and that an unknown name has a fallback. `draw` renders under a theme and returns the
 * outermost element, whose inline style and markup the tests compare.
 */
import { type ColorThemeName, ColorThemeProvider } from '@frontend/design-system-core';
import { getIllustration, Sparkles, Success } from '@frontend/design-system-mobile-illustrations';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Illustration } from '.';

const draw = (element: ReactNode, theme: ColorThemeName = 'trade-light') =>
  render(<ColorThemeProvider theme={theme}>{element}</ColorThemeProvider>).container
    .firstElementChild as HTMLElement;

test('an illustration follows the theme and keeps its shape', () => {
  const light = draw(<Illustration source={Success} width={160} />);
  const dark = draw(<Illustration source={Success} width={160} />, 'trade-dark');
  expect(light.style.width).toBe('160px');
  // No height is written when only a width is given; `aspectRatio` supplies it.
  expect(light.style.height).toBe('');
  expect(light.innerHTML).not.toBe(dark.innerHTML);
});

test('an illustration can be a file', () => {
  const source = { light: { uri: 'light.png' }, dark: { uri: 'dark.png' }, aspectRatio: 2 };
  expect(draw(<Illustration source={source} />, 'trade-dark').innerHTML).toContain('dark.png');
});

test('a name that the set lacks gives a decorative picture', () => {
  expect(getIllustration('ProStaking')).not.toBe(Sparkles);
  // Plain objects inherit `toString`, so a bare lookup by name would find a function here instead
  // of falling back.
  expect(getIllustration('toString')).toBe(Sparkles);
});
