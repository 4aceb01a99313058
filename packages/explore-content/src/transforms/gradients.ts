/*
 * Maps a gradient letter from the content to a bundled image. getCardGradient cleans the letter
 * through sanitiseGradientType before the lookup, so the lookup has an image for whatever text
 * comes in.
 */
import type { ImageSourcePropType } from 'react-native';

export const CARD_GRADIENT_TYPES = {
  A: 'A',
  B: 'B',
  C: 'C',
  D: 'D',
  E: 'E',
  F: 'F',
  G: 'G',
  H: 'H',
  I: 'I',
  J: 'J',
  K: 'K',
  L: 'L',
} as const;
export type CardGradientType = keyof typeof CARD_GRADIENT_TYPES;

/**
 * The paths are written out because the React Native bundler resolves require from literal
 * strings. The Record type makes a letter without an image a compile error.
 */
const IMAGES: Readonly<Record<CardGradientType, ImageSourcePropType>> = {
  A: require('../../assets/gradients/A.png'),
  B: require('../../assets/gradients/B.png'),
  C: require('../../assets/gradients/C.png'),
  D: require('../../assets/gradients/D.png'),
  E: require('../../assets/gradients/E.png'),
  F: require('../../assets/gradients/F.png'),
  G: require('../../assets/gradients/G.png'),
  H: require('../../assets/gradients/H.png'),
  I: require('../../assets/gradients/I.png'),
  J: require('../../assets/gradients/J.png'),
  K: require('../../assets/gradients/K.png'),
  L: require('../../assets/gradients/L.png'),
};

/**
 * An own-property check keeps inherited names such as "toString" from passing as letters.
 */
export const strIsCardGradientType = (text: string): text is CardGradientType =>
  Object.hasOwn(CARD_GRADIENT_TYPES, text);

/** Editors type the letter by hand: case does not matter, and an unknown one counts as "A". */
export function sanitiseGradientType(text: string | undefined): CardGradientType {
  // Missing text becomes an empty string, which is no letter and so ends at "A", while "c" becomes
  // "C".
  const letter = (text ?? '').toUpperCase();
  return strIsCardGradientType(letter) ? letter : 'A';
}

export const getCardGradient = (letter: string | undefined): ImageSourcePropType =>
  IMAGES[sanitiseGradientType(letter)];
