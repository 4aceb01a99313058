import { type ColorTokens, createColorTokens } from './colorTokens';
import { buttonFonts, fontsOf } from './fontTokens';
import { isDarkTheme, type Palette, paletteOf } from './palette';
import { recordOf } from './recordOf';
import { dropdownShape, proContainerShape, shapeTokens, spacingTokens } from './sizeTokens';
import { type ColorThemeName, themes } from './themes';

// Most themes share one of two palettes, so their tokens are made once.
const tokensByPalette = new Map<Palette, ColorTokens>();

function colorTokensOf(theme: ColorThemeName): ColorTokens {
  const palette = paletteOf(theme);
  const tokens = tokensByPalette.get(palette) ?? createColorTokens(palette, isDarkTheme(theme));
  tokensByPalette.set(palette, tokens);
  return tokens;
}

const colorsByTheme = recordOf(themes.color, colorTokensOf);

export type ColorGroup = keyof ColorTokens;

const colorBlocks = <Group extends ColorGroup>(group: Group) =>
  recordOf(themes.color, (theme) => ({ color: colorsByTheme[theme][group] }));

const shapesByTheme = recordOf(themes.shape, (theme) => ({ shape: dropdownShape(theme) }));

/**
 * Every token of every component: group, then theme name or "default", then kind, then key.
 * `readColor` and `readPoints` are the short way in.
 */
export const vdsVariables = {
  'TYPE&ICONS': colorBlocks('TYPE&ICONS'),
  BG: colorBlocks('BG'),
  accordion: { ...colorBlocks('accordion'), default: { spacing: spacingTokens.accordion } },
  avatar: colorBlocks('avatar'),
  badge: {
    ...colorBlocks('badge'),
    default: { spacing: spacingTokens.badge, shape: shapeTokens.badge },
  },
  banner: colorBlocks('banner'),
  button: {
    ...colorBlocks('button'),
    ...recordOf(themes.text, () => ({ font: buttonFonts })),
    default: { spacing: spacingTokens.button, shape: shapeTokens.button },
  },
  card: { ...colorBlocks('card'), default: { shape: shapeTokens.card } },
  checkbox: {
    ...colorBlocks('checkbox'),
    default: { spacing: spacingTokens.checkbox, shape: shapeTokens.checkbox },
  },
  container: {
    ...colorBlocks('container'),
    default: { spacing: spacingTokens.container, shape: shapeTokens.container },
    pro: { shape: proContainerShape },
  },
  divider: { ...colorBlocks('divider'), default: { spacing: spacingTokens.divider } },
  'dropdown-button': {
    ...colorBlocks('dropdown-button'),
    ...shapesByTheme,
    default: { ...shapesByTheme.default, spacing: spacingTokens['dropdown-button'] },
  },
  font: recordOf(themes.text, (theme) => ({ font: fontsOf(theme) })),
  'icon-asset-pair': colorBlocks('icon-asset-pair'),
  'icon-circle': {
    ...colorBlocks('icon-circle'),
    default: { spacing: spacingTokens['icon-circle'], shape: shapeTokens['icon-circle'] },
  },
  notification: {
    ...colorBlocks('notification'),
    default: { spacing: spacingTokens.notification, shape: shapeTokens.notification },
  },
  pill: {
    ...colorBlocks('pill'),
    default: { spacing: spacingTokens.pill, shape: shapeTokens.pill },
  },
  radio: colorBlocks('radio'),
  'range-bar': colorBlocks('range-bar'),
  'segment-control': colorBlocks('segment-control'),
  'segmented-control': {
    default: {
      spacing: spacingTokens['segmented-control'],
      shape: shapeTokens['segmented-control'],
    },
  },
  tabs: {
    ...colorBlocks('tabs'),
    default: { spacing: spacingTokens.tabs, shape: shapeTokens.tabs },
  },
  'text-duo': colorBlocks('text-duo'),
  'text-link': colorBlocks('text-link'),
  'text-tooltip': colorBlocks('text-tooltip'),
  tooltip: colorBlocks('tooltip'),
};

/** A colour token under a colour theme: `readColor('badge', theme, 'negative-low')`. */
export function readColor<Group extends ColorGroup>(
  group: Group,
  theme: ColorThemeName,
  key: keyof ColorTokens[Group] & string,
): string {
  const colors: Record<string, string> = colorsByTheme[theme][group];
  return colors[key] ?? 'transparent';
}

const sizeTokens = { spacing: spacingTokens, shape: shapeTokens };
type SizeTokens = typeof sizeTokens;

/** The whole number of points at the start of a length such as "12px". */
export const parsePoints = (length: string) => Number.parseInt(length, 10);

/** A length in points: `readPoints('badge', 'spacing', 'md/gap')`. */
export function readPoints<
  Kind extends keyof SizeTokens,
  Group extends keyof SizeTokens[Kind] & string,
>(group: Group, kind: Kind, key: keyof SizeTokens[Kind][Group] & string): number {
  const lengths = sizeTokens[kind][group] as Record<string, string>;
  return parsePoints(lengths[key] ?? '0');
}
