import {
  type ColorThemeName,
  ColorThemeProvider,
  Foundation,
  getFoundationalComponent,
  ICON_SIZE,
  readColor,
} from '@frontend/design-system-core';
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { makeMutable } from 'react-native-reanimated';
import * as icons from '.';
import * as iconSet from './generated/iconSet';
import { getPicture, getPictureName, hasPicture } from './pictureRegistry';

function draw(icon: ReactNode, theme: ColorThemeName = 'trade-dark') {
  const { container } = render(<ColorThemeProvider theme={theme}>{icon}</ColorThemeProvider>);
  const svg = container.querySelector('svg');
  const paths = [...container.querySelectorAll('path')];
  return { svg, frame: svg?.parentElement, paths };
}

afterEach(() => jest.restoreAllMocks());

const pathOf = (name: string) => getPicture(name).outline || getPicture(name).area;

test('every icon of the set has a picture and is found by its name', () => {
  const names = Object.keys(iconSet);
  expect(names).toHaveLength(526);
  expect(names.filter((name) => !hasPicture(`vds_${name}`.toLowerCase()))).toEqual([]);
  expect(names.filter((name) => !icons.iconByName(name))).toEqual([]);
  expect(icons.iconByName('constructor')).toBeUndefined();
});

test('an icon takes tone, size and opacity from its properties', () => {
  const plain = draw(<icons.Hamgurger3 />);
  expect(plain.svg?.getAttribute('color')).toBe(readColor('TYPE&ICONS', 'trade-dark', 'primary'));
  expect(plain.svg?.getAttribute('width')).toBe(String(ICON_SIZE.md));
  expect(plain.svg?.getAttribute('opacity')).toBeNull();
  expect(plain.paths[0]?.getAttribute('d')).toBe(pathOf('vds_hamgurger3'));

  const disabled = draw(<icons.CloseCircle tone="negative" size="sm" disabled spacingStart={3} />);
  expect(disabled.svg?.getAttribute('color')).toBe(
    readColor('TYPE&ICONS', 'trade-dark', 'negative'),
  );
  expect(disabled.svg?.getAttribute('width')).toBe(String(ICON_SIZE.sm));
  expect(disabled.svg?.getAttribute('opacity')).toBe('0.4');
  expect(disabled.frame?.style.marginLeft).toBe(`${Foundation.spacing[3]}px`);
});

test.each([
  ['pro-fe-light', 'vds_pro_holdexfilledcircle'],
  ['pro-light', 'vds_holdexfilledcircle'],
] as const)('under %s the picture is %s', (theme, name) => {
  expect(getPictureName('HoldexFilledCircle', theme)).toBe(name);
});

test('the Pro front-end draws finer lines', () => {
  const lineOf = (theme: ColorThemeName) =>
    Number(draw(<icons.Bell />, theme).paths[0]?.getAttribute('stroke-width'));
  expect(lineOf('pro-fe-light')).toBeLessThan(lineOf('pro-light'));
});

test('an animated colour tints the icon without a render', async () => {
  // Under Jest the animation library hands its bookkeeping on to the DOM, which React reports.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const color = makeMutable('#FF0000');
  const Bell = getFoundationalComponent(icons.Bell);
  const { svg } = draw(<Bell color={color} size={30} />);
  expect(svg?.getAttribute('width')).toBe('30');
  color.set('#00FF00');
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(svg?.getAttribute('color')).toBe('#00FF00');
});

describe('from right to left', () => {
  afterEach(() => {
    document.documentElement.dir = '';
  });

  test('icons with a direction turn round', () => {
    expect(icons.ChevronForward).toBe(icons.ChevronRight);
    const { container, rerender } = render(<icons.LogOut />);
    const transform = () =>
      getComputedStyle(container.firstElementChild?.firstElementChild as Element).transform;
    expect(transform()).toBe('');
    document.documentElement.dir = 'rtl';
    rerender(<icons.LogOut />);
    expect(transform()).toBe('scaleX(-1)');
    jest.isolateModules(() => {
      const mirrored: typeof icons = require('.');
      expect(mirrored.ChevronForward).toBe(mirrored.ChevronLeft);
      expect(mirrored.ArrowBackward).toBe(mirrored.ArrowRight);
    });
  });
});
