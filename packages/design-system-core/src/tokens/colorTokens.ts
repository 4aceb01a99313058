import {
  contrastRatio,
  flattenColor,
  getContrastedColor,
  mixColors,
  withOpacity,
} from '../foundation/colors';
import { MIDDLE_GREY, type Palette } from './palette';
import { namedRecordOf, recordOf } from './recordOf';
import { EMPHASES, type Emphasis, TONE_KEYS, type ToneKey } from './vocabulary';

const CARD_VARIANTS = ['default', 'on-container', 'on-background'] as const;

const TONE_EMPHASES = TONE_KEYS.flatMap((tone) => EMPHASES.map((emphasis) => ({ tone, emphasis })));

/** `recordOf` for the pairs of a tone and an emphasis, in either order of their names. */
function byToneAndEmphasis<Name extends string>(
  name: (tone: ToneKey, emphasis: Emphasis) => Name,
  color: (tone: ToneKey, emphasis: Emphasis) => string,
) {
  return Object.fromEntries(
    TONE_EMPHASES.map(({ tone, emphasis }) => [name(tone, emphasis), color(tone, emphasis)]),
  ) as Record<Name, string>;
}

/** Every colour token of one colour theme. */
export function createColorTokens(palette: Palette, isDark: boolean) {
  const { brand, dimmed, inverse, neutral, primary, surface } = palette;
  const grey = (percent: number) => withOpacity(MIDDLE_GREY, percent / 100);
  const tintShare = isDark ? 0.16 : 0.12;

  // A filled surface of the primary tone is the one that should be found first: it takes the accent.
  const accents = { ...recordOf(TONE_KEYS, (tone) => palette[tone]), primary: brand };
  const tint = (tone: ToneKey) => withOpacity(accents[tone], tintShare);

  /** Where a translucent tint leaves its content the least contrast. */
  const [hardestGround = surface] = [surface, palette.mainBackground, palette.sheet].sort(
    (a, b) => contrastRatio(a, primary) - contrastRatio(b, primary),
  );

  const legibleOn = (ground: string, foregroundColor: string) =>
    getContrastedColor({
      foregroundColor,
      backgroundColor: flattenColor(ground, hardestGround),
      ratio: 4.5,
    });

  const background = (tone: ToneKey, emphasis: Emphasis) =>
    ({ high: accents[tone], medium: grey(12), low: tint(tone), none: 'transparent' })[emphasis];
  const content = (tone: ToneKey, emphasis: Emphasis) => {
    if (emphasis === 'high') return tone === 'inverse' ? primary : inverse;
    const foregroundColor = emphasis === 'medium' ? palette[tone] : accents[tone];
    if (tone === 'inverse') return foregroundColor;
    return legibleOn(background(tone, emphasis), foregroundColor);
  };

  /** Grey is left to what is disabled: the second action of a pair takes a tint, the third a fainter one. */
  const buttonGrounds = {
    medium: tint,
    low: (tone: ToneKey) => withOpacity(accents[tone], tintShare / 2),
  };
  const tintedTones = TONE_KEYS.filter((tone) => !['dimmed', 'inverse', 'neutral'].includes(tone));
  const tintedButtons = Object.fromEntries(
    tintedTones.flatMap((tone) =>
      (['medium', 'low'] as const).flatMap((emphasis) => {
        const ground = buttonGrounds[emphasis](tone);
        return [
          [`${tone}-${emphasis}`, ground],
          [`content-${tone}-${emphasis}`, legibleOn(ground, accents[tone])],
        ];
      }),
    ),
  );

  const toneEmphasis = {
    ...byToneAndEmphasis((tone, emphasis) => `${tone}-${emphasis}` as const, background),
    ...byToneAndEmphasis((tone, emphasis) => `content-${tone}-${emphasis}` as const, content),
  };

  /** Mid grey would look disabled on the other theme's ground, where such buttons often stand. */
  const neutralHigh = mixColors(surface, primary, 0.16);

  const cards = {
    default: surface,
    'on-background': surface,
    'on-container': mixColors(surface, dimmed, 0.08),
  };

  return {
    'TYPE&ICONS': recordOf(TONE_KEYS, (tone) => palette[tone]),
    BG: {
      'main-bg': palette.mainBackground,
      'card-bg': surface,
      'card-bg-on-main': surface,
      'container-bg': surface,
      'bottom-sheet-bg': palette.sheet,
    },
    container: { DEFAULT: surface, glass: withOpacity(surface, 0.72), border: grey(16) },
    card: {
      ...cards,
      ...namedRecordOf(
        CARD_VARIANTS,
        (variant) => `${variant}-hover`,
        (variant) => mixColors(cards[variant], dimmed, 0.12),
      ),
      selected: mixColors(surface, brand, isDark ? 0.12 : 0.06),
      'border-selected': brand,
    },
    notification: {
      // Opaque, since toasts float above other content.
      ...recordOf(TONE_KEYS, (tone) => mixColors(surface, accents[tone], tintShare)),
      ...namedRecordOf(
        TONE_KEYS,
        (tone) => `${tone}-hover`,
        (tone) => mixColors(surface, accents[tone], tintShare + 0.08),
      ),
      ...namedRecordOf(
        TONE_KEYS,
        (tone) => `content-title-${tone}`,
        (tone) => (tone === 'neutral' ? primary : toneEmphasis[`content-${tone}-low`]),
      ),
      ...namedRecordOf(
        TONE_KEYS,
        (tone) => `content-text-${tone}`,
        () => primary,
      ),
    },
    badge: { ...toneEmphasis, 'vorlan+': brand, 'content-vorlan+': inverse },
    button: {
      ...toneEmphasis,
      ...tintedButtons,
      'neutral-high': neutralHigh,
      // A grey label is what tells a disabled button.
      ...namedRecordOf(
        EMPHASES,
        (emphasis) => `content-neutral-${emphasis}`,
        () => primary,
      ),
    },
    'icon-circle': {
      ...byToneAndEmphasis((tone, emphasis) => `${emphasis}-${tone}` as const, background),
      ...byToneAndEmphasis((tone, emphasis) => `content-${emphasis}-${tone}` as const, content),
      'high-neutral': neutralHigh,
      'content-high-neutral': primary,
    },
    pill: {
      ...recordOf(TONE_KEYS, (tone) => tint(tone)),
      ...namedRecordOf(
        TONE_KEYS,
        (tone) => `content-${tone}`,
        (tone) => toneEmphasis[`content-${tone}-low`],
      ),
    },
    'icon-asset-pair': { pill: surface },
    accordion: {
      border: grey(16),
      'content-icon': neutral,
      'content-icon-hover': primary,
      'content-text': primary,
      'content-text-hover': neutral,
    },
    checkbox: {
      checked: brand,
      'checked-hover': withOpacity(brand, 0.8),
      'checked-error': palette.negative,
      unchecked: surface,
      'unchecked-hover': grey(12),
      'unchecked-error': surface,
      'content-label': primary,
      'content-description': neutral,
      'content-icon': inverse,
    },
    radio: {
      checked: brand,
      'checked-error': palette.negative,
      unchecked: surface,
      'unchecked-error': surface,
      'content-icon': inverse,
    },
    'dropdown-button': {
      DEFAULT: grey(12),
      hover: grey(20),
      'content-text': primary,
      'content-placeholder': neutral,
      'content-placeholder-hover': primary,
      'content-icon': neutral,
      'content-icon-hover': primary,
    },
    tabs: {
      'on-container': grey(8),
      'on-background-border-row': grey(16),
      'on-container-content': neutral,
      'on-container-selected': grey(12),
      'on-container-content-selected': primary,
      'on-background-content': neutral,
      'on-background-selected': grey(12),
      'on-background-content-selected': primary,
    },
    'text-duo': {
      'content-primary-main': primary,
      'content-primary-duo': dimmed,
      'content-neutral-main': neutral,
      'content-neutral-duo': dimmed,
    },
    'text-link': namedRecordOf(
      TONE_KEYS,
      (tone) => `content-${tone}-hover`,
      (tone) => withOpacity(palette[tone], 0.72),
    ),
    'text-tooltip': namedRecordOf(
      TONE_KEYS,
      (tone) => `border-${tone}`,
      (tone) => withOpacity(palette[tone], 0.48),
    ),
    'segment-control': {
      content: neutral,
      'content-hover': primary,
      'content-selected-primary': primary,
      'low-selected-primary': grey(isDark ? 32 : 16),
    },
    'range-bar': {
      'bar-bg': grey(16),
      'bar-negative': palette.negative,
      'bar-positive': palette.positive,
    },
    banner: { 'content-title': primary, 'content-description': neutral },
    avatar: { background: tint('brand'), foreground: brand },
    divider: { DEFAULT: grey(16) },
    tooltip: { DEFAULT: palette.sheet },
  };
}

export type ColorTokens = ReturnType<typeof createColorTokens>;
