/** @jest-environment node */
import { contrastRatio, flattenColor } from '../foundation/colors';
import {
  type ColorThemeName,
  EMPHASES,
  getCoreColorsForTheme,
  readColor,
  readPoints,
  TONE_KEYS,
  themes,
  vdsCoreColors,
  vdsVariables,
} from './index';
import { paletteOf } from './palette';

const distinctThemes: ColorThemeName[] = [
  'trade-light',
  'trade-dark',
  'trade-fe-light',
  'trade-fe-dark',
  'pro-fe-light',
  'pro-fe-dark',
];

it('has a block for every theme that can be current', () => {
  expect(themes.color).toHaveLength(26);
  const coloured = Object.entries(vdsVariables).filter(
    ([group]) => 'light' in vdsVariables[group as 'BG'],
  );
  expect(coloured.length).toBeGreaterThan(20);
  for (const [, blocks] of coloured) {
    expect(Object.keys(blocks)).toEqual(expect.arrayContaining([...themes.color]));
  }
  expect(Object.keys(vdsVariables.font)).toEqual([...themes.text]);
  expect(Object.keys(vdsVariables['dropdown-button'])).toEqual(
    expect.arrayContaining([...themes.shape]),
  );
});

it('writes lengths as texts and reads them as points', () => {
  expect(vdsVariables.accordion.default.spacing['lg/icon-gap']).toBe('12px');
  expect(readPoints('accordion', 'spacing', 'lg/icon-gap')).toBe(12);
  expect(readPoints('notification', 'spacing', 'stacked/gap-horizontal-sm')).toBe(8);
});

describe.each(distinctThemes)('the contrast in %s', (theme) => {
  const { mainBackground, surface, sheet } = paletteOf(theme);
  const grounds = [mainBackground, surface, sheet];
  const leastRatio = (color: string, over = 'transparent') =>
    Math.min(...grounds.map((ground) => contrastRatio(color, flattenColor(over, ground))));

  it.each(['medium', 'none'] as const)('tells a grey %s button from a disabled one', (emphasis) => {
    const [enabled, disabled] = (['neutral', 'dimmed'] as const).map((tone) =>
      readColor('button', theme, `content-${tone}-${emphasis}`),
    );
    expect(contrastRatio(enabled ?? '', disabled ?? '')).toBeGreaterThan(2);
  });

  it.each(TONE_KEYS.filter((tone) => tone !== 'inverse'))('of %s is enough to read', (tone) => {
    expect(leastRatio(readColor('TYPE&ICONS', theme, tone))).toBeGreaterThanOrEqual(4.5);
    for (const emphasis of EMPHASES) {
      const content = readColor('button', theme, `content-${tone}-${emphasis}`);
      const background = readColor('button', theme, `${tone}-${emphasis}`);
      expect(leastRatio(content, background)).toBeGreaterThanOrEqual(4.5);
    }
  });
});

it('picks the core palette by theme', () => {
  expect(getCoreColorsForTheme('trade-fe-light')).toBe(vdsCoreColors.trade);
  expect(getCoreColorsForTheme('trade-light')).toBe(vdsCoreColors.core);
  expect(getCoreColorsForTheme('pro-fe-dark')).toBe(vdsCoreColors.core);
});
