/** The colour role of a themed component. */
export type Tone =
  | 'primary'
  | 'neutral'
  | 'dimmed'
  | 'brand'
  | 'positive'
  | 'negative'
  | 'warning'
  | 'info'
  | 'inverted'
  | 'disabled';

/** The name under which the tokens hold a tone's colours. */
export const TONE_KEYS = [
  'primary',
  'neutral',
  'dimmed',
  'brand',
  'positive',
  'negative',
  'warning',
  'info',
  'inverse',
] as const;
export type ToneKey = (typeof TONE_KEYS)[number];

export function toneColorKey(tone: Tone): ToneKey {
  if (tone === 'inverted') return 'inverse';
  return tone === 'disabled' ? 'primary' : tone;
}

/** Prominence, from most to least. */
export const EMPHASES = ['high', 'medium', 'low', 'none'] as const;
export type Emphasis = (typeof EMPHASES)[number];

export const SIZE_NAMES = ['xxs', 'xs', 'sm', 'md', 'lg', 'xl', 'xxl', '3xl'] as const;
export type SizeName = (typeof SIZE_NAMES)[number];
