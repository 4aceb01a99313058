import { contrastRatio } from '@frontend/design-system-core';

/** The colours under which customers know the most traded assets. */
const KNOWN_COLORS: Record<string, string> = {
  ADA: '#1F48B5',
  ARS: '#4A8BC2',
  AUD: '#1E6E8C',
  AVAX: '#D93A3F',
  BCH: '#3E9E5E',
  BRL: '#2F8A4E',
  BTC: '#F28A1A',
  CAD: '#B8433A',
  CHF: '#C93838',
  DOGE: '#B08D28',
  DOT: '#D6197D',
  ETH: '#5B6BE1',
  EUR: '#2F55B8',
  EURC: '#2D6BE0',
  GBP: '#7A3FA8',
  JPY: '#BF3545',
  LINK: '#2A5ADA',
  LTC: '#345D9D',
  MXN: '#2E8065',
  PEPE: '#4A8F3C',
  SOL: '#12A594',
  TRX: '#D32F3B',
  USD: '#2B7D4B',
  USDC: '#2775CA',
  USDG: '#0E8F5B',
  USDT: '#1F9578',
  XMR: '#E8651A',
  XRP: '#3B4254',
};

/** Dark enough for a white letter, and far enough apart to tell neighbours in a list apart. */
const LETTER_COLORS = [
  '#4F5BD5',
  '#0E7C86',
  '#B0478B',
  '#B25E1D',
  '#2F7D5B',
  '#8A4FC4',
  '#C0453E',
  '#2D6EA8',
  '#7A6A1F',
  '#5A6478',
] as const;

/** The colour of an asset's disc. Only coins and currencies can be known: tickers repeat elsewhere. */
export function getAssetColor(asset: string, isCoin: boolean): string {
  const known = isCoin && Object.hasOwn(KNOWN_COLORS, asset) && KNOWN_COLORS[asset];
  if (known) return known;
  const sum = [...asset].reduce((total, letter) => total * 31 + letter.charCodeAt(0), 7);
  return LETTER_COLORS[sum % LETTER_COLORS.length] ?? LETTER_COLORS[0];
}

const BARELY_VISIBLE_RATIO = 1.5;

/** The colour of marks on top of an asset's colour: white wherever white can be seen at all. */
export function getAssetImageColor(color?: string): '#000000' | '#ffffff' {
  return color && contrastRatio('#ffffff', color) < BARELY_VISIBLE_RATIO ? '#000000' : '#ffffff';
}
