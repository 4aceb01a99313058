import { buttonFonts, fontsOf } from './fontTokens';
import { recordOf } from './recordOf';
import { dropdownShape, proContainerShape, shapeTokens, spacingTokens } from './sizeTokens';
import { themes } from './themes';
import { type ColorGroup, colorTokensOf } from './variables';

const colorBlocks = <Group extends ColorGroup>(group: Group) =>
  recordOf(themes.color, (theme) => ({ color: colorTokensOf(theme)[group] }));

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
