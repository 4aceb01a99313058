import type { TextStyle } from 'react-native';
import { useTextThemeRaw, useTheme } from './themeContexts';
import {
  type FontFamily,
  fontsOf,
  readColor,
  type TextThemeName,
  type TextType,
  type Tone,
  toneColorKey,
} from './tokens';

const WEIGHTS = { regular: 400, medium: 500, semibold: 600, bold: 700, extraBlack: 900 } as const;
type WeightWord = keyof typeof WEIGHTS;

/** A font token such as "vorlan/28/regular" or "vorlan/14/semiboldMono". */
export type FoundationType = `vorlan/${number}/${WeightWord}${'' | 'Mono' | 'Brand'}`;

const SUFFIXES = { 'Vorlan-Product': '', 'Vorlan-Mono': 'Mono', 'Vorlan-Brand': 'Brand' } as const;

function weightWord(weight: number): WeightWord {
  if (weight <= 400) return 'regular';
  if (weight <= 500) return 'medium';
  if (weight <= 600) return 'semibold';
  return weight < 900 ? 'bold' : 'extraBlack';
}

const fontEntry = (type: TextType, textTheme: TextThemeName) =>
  fontsOf(textTheme)[type === 'label4' ? 'label3' : type];

export function getFoundationType(type: TextType, textTheme: TextThemeName): FoundationType {
  const { family, size, weight } = fontEntry(type, textTheme);
  return `vorlan/${size}/${weightWord(weight)}${SUFFIXES[family]}`;
}

/** The weights whose font files the app loads; others are drawn with the nearest. */
const LOADED_WEIGHTS = {
  'Vorlan-Product': [400, 500, 600],
  'Vorlan-Mono': [400, 600],
  'Vorlan-Brand': [600],
} as const;

/**
 * Each weight is a font family of its own, since phones don't find the files of a loaded family
 * by weight. A style therefore never sets `fontWeight`, or the browser would embolden it again.
 */
const fontFamilyName = (family: FontFamily, weight: number) => `${family}-${weight}`;

function nearestWeight(family: FontFamily, weight: number): number {
  const weights: readonly number[] = LOADED_WEIGHTS[family];
  return weights.reduce((best, candidate) =>
    Math.abs(candidate - weight) < Math.abs(best - weight) ? candidate : best,
  );
}

const LINE_HEIGHTS: Record<number, number> = {
  11: 14,
  12: 16,
  13: 16,
  14: 20,
  16: 24,
  18: 24,
  20: 28,
  24: 32,
  28: 36,
  36: 44,
  48: 56,
  56: 64,
};

/** Large letters stand too far apart at their natural distance. */
function tracking(size: number): number {
  if (size >= 36) return size * -0.03;
  return size >= 24 ? size * -0.015 : 0;
}

export interface TypeStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  fontVariant?: TextStyle['fontVariant'];
}

export function foundationTypeStyle(foundationType: FoundationType): TypeStyle {
  const [, sizeText, weightAndFamily = 'regular'] = foundationType.split('/');
  const size = Number(sizeText);
  const [, word = 'regular', suffix = ''] = /^(.*?)(Mono|Brand)?$/.exec(weightAndFamily) ?? [];
  const family: FontFamily = suffix === '' ? 'Vorlan-Product' : `Vorlan-${suffix as 'Mono'}`;
  return {
    fontFamily: fontFamilyName(family, nearestWeight(family, WEIGHTS[word as WeightWord] ?? 400)),
    fontSize: size,
    lineHeight: LINE_HEIGHTS[size] ?? Math.ceil(size * 0.3) * 4,
    letterSpacing: tracking(size),
  };
}

const hasTabularFigures = (type: TextType) => type === 'heroNumber' || type.startsWith('value');

const typeStyles = new Map<string, TypeStyle>();

/** The platform style of a text type; the same object for the same arguments. */
export function typeStyle(type: TextType, textTheme: TextThemeName): TypeStyle {
  const key = `${textTheme}/${type}`;
  let style = typeStyles.get(key);
  if (!style) {
    style = foundationTypeStyle(getFoundationType(type, textTheme));
    if (hasTabularFigures(type)) style.fontVariant = ['tabular-nums'];
    typeStyles.set(key, style);
  }
  return style;
}

export const useTypeStyle = (type: TextType): TypeStyle => typeStyle(type, useTextThemeRaw());

export const useFoundationTypeStyle = (foundationType: FoundationType): TypeStyle =>
  foundationTypeStyle(foundationType);

export const useTextColor = ({ tone }: { tone: Tone }): string =>
  readColor('TYPE&ICONS', useTheme(), toneColorKey(tone));

export const useTextStyle = ({ tone, type }: { tone: Tone; type: TextType }) => ({
  color: useTextColor({ tone }),
  foundationType: getFoundationType(type, useTextThemeRaw()),
});
