/*
 * Checks the asset icons through what they render: the colour of marks, the choice between picture
 * and letter, icons made for a single asset or pair, and the colours of a pair's small icon in
 * light and dark themes.
 */
import {
  type ColorThemeName,
  ColorThemeProvider,
  getFoundationalComponent,
  ICON_SIZE,
} from '@frontend/design-system-core';
import { render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  AssetIcon,
  getAssetIconIcon,
  getAssetImageColor,
  getAssetPairIconIcon,
  useAssetPairIconStyle,
} from '.';

test.each([
  ['#ffffff', '#000000'],
  ['#000000', '#ffffff'],
  [undefined, '#ffffff'],
  ['#d2d2d2', '#ffffff'],
  ['#d3d3d3', '#000000'],
  ['#f7931a', '#ffffff'],
])('marks on %s are %s', (color, expected) => {
  expect(getAssetImageColor(color)).toBe(expected);
});

/**
 * The first element is the disc itself, so its inline width is the icon's size. `mark` is null
 * when only a letter was drawn.
 */
const draw = (icon: ReactNode) => {
  const disc = render(icon).container.firstElementChild as HTMLElement;
  return { mark: disc.querySelector('svg'), letter: disc.textContent, width: disc.style.width };
};

test('a known coin shows its mark, and a stock of the same name does not', () => {
  expect(draw(<AssetIcon asset="SOL" />).mark).not.toBeNull();
  expect(draw(<AssetIcon asset="SOL" assetClass="equity" />)).toMatchObject({
    mark: null,
    letter: 'S',
  });
  expect(draw(<AssetIcon asset="constructor" />).letter).toBe('C');
  // The frog takes two UTF-16 units; cutting by unit instead of by code point would leave half a
  // character.
  expect(draw(<AssetIcon asset="🐸frog" />).letter).toBe('🐸');
});

test('an asset can stand where an icon of the set does', () => {
  const Bitcoin = getAssetIconIcon('BTC');
  // Must be the very same component, not just an equal one: a new component type would make React
  // unmount the old icon.
  expect(getAssetIconIcon('BTC')).toBe(Bitcoin);
  expect(draw(<Bitcoin />).width).toBe(`${ICON_SIZE.md}px`);
  const FoundationBitcoin = getFoundationalComponent(Bitcoin);
  // The foundation form takes points directly, and the given colour is dropped before the asset is
  // drawn.
  expect(draw(<FoundationBitcoin size={30} color="#FF0000" />).width).toBe('30px');
  const Pair = getAssetPairIconIcon('BTC', 'USD');
  expect(draw(<Pair size="lg" />).width).toBe(`${ICON_SIZE.lg}px`);
});

test('the small icon of a pair is black on white in the light and white on black in the dark', () => {
  const readStyle = (theme: ColorThemeName, secondaryIsCustomIcon?: boolean) =>
    renderHook(() => useAssetPairIconStyle({ size: 'xl', secondaryIsCustomIcon }), {
      wrapper: ({ children }) => <ColorThemeProvider theme={theme}>{children}</ColorThemeProvider>,
    }).result.current;
  expect(readStyle('trade-light')).toEqual({
    containerSize: 44,
    secondaryIconSize: 20,
    secondaryIconColor: '#000000',
    secondaryIconBackgroundColor: '#FFFFFF',
  });
  expect(readStyle('trade-dark')).toMatchObject({
    secondaryIconColor: '#FFFFFF',
    secondaryIconBackgroundColor: '#000000',
  });
  // A custom icon reads its colours from theme tokens, not from the plain black and white.
  expect(readStyle('trade-dark', true).secondaryIconColor).not.toBe('#FFFFFF');
});
