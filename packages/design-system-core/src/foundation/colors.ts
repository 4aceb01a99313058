type Channels = [red: number, green: number, blue: number, alpha: number];

const HEX = /^#([0-9a-f]{3,8})$/i;
const RGB = /^rgba?\(([^)]+)\)$/i;

/** Reads "#rgb", "#rrggbb", "#rrggbbaa", "rgb()" and "rgba()"; anything else is transparent. */
export function parseColor(color: string): Channels {
  const hex = HEX.exec(color)?.[1];
  if (hex) {
    const digits = hex.length < 6 ? hex.replace(/./g, '$&$&') : hex;
    const channel = (index: number) => Number.parseInt(digits.slice(index * 2, index * 2 + 2), 16);
    return [channel(0), channel(1), channel(2), digits.length === 8 ? channel(3) / 255 : 1];
  }
  const [red = 0, green = 0, blue = 0, alpha] = (RGB.exec(color)?.[1] ?? '0,0,0,0')
    .split(',')
    .map(Number);
  return [red, green, blue, alpha ?? 1];
}

const twoDigits = (value: number) => Math.round(value).toString(16).padStart(2, '0');

/** The colour at an opacity from 0 to 1. */
export function withOpacity(color: string, opacity: number): string {
  const [red, green, blue] = parseColor(color);
  return `rgba(${red}, ${green}, ${blue}, ${opacity})`;
}

const toHex = (channels: readonly number[]) => `#${channels.slice(0, 3).map(twoDigits).join('')}`;

const mixChannels = (from: Channels, to: Channels, share: number) =>
  from.map((value, index) => value + ((to[index] ?? 0) - value) * share) as Channels;

/** The opaque colour a share of the way from one colour to another. */
export const mixColors = (from: string, to: string, share: number): string =>
  toHex(mixChannels(parseColor(from), parseColor(to), share));

/** What a translucent colour looks like on an opaque background. */
export function flattenColor(color: string, background: string): string {
  return mixColors(background, color, parseColor(color)[3]);
}

const brightnessOf = (channel: number) => {
  const share = channel / 255;
  return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
};

const luminance = ([red, green, blue]: Channels) =>
  0.2126 * brightnessOf(red) + 0.7152 * brightnessOf(green) + 0.0722 * brightnessOf(blue);

const compareLuminance = (first: number, second: number) =>
  (Math.max(first, second) + 0.05) / (Math.min(first, second) + 0.05);

/** The WCAG contrast ratio of two opaque colours, from 1 to 21. */
export const contrastRatio = (first: string, second: string): number =>
  compareLuminance(luminance(parseColor(first)), luminance(parseColor(second)));

/** The foreground colour, moved towards black or white only as far as it needs to stay legible. */
export function getContrastedColor({
  foregroundColor,
  backgroundColor,
  ratio = 3,
}: {
  foregroundColor: string;
  /** Opaque. */
  backgroundColor: string;
  ratio?: number;
}): string {
  // In numbers all the way: every start of the app makes its theme's colours.
  const ground = luminance(parseColor(backgroundColor));
  const foreground = parseColor(foregroundColor);
  if (compareLuminance(luminance(foreground), ground) >= ratio) return foregroundColor;
  const target = ground > 0.18 ? '#000000' : '#FFFFFF';
  const end = parseColor(target);
  for (let share = 0.02; share < 1; share += 0.02) {
    const color = mixChannels(foreground, end, share).map(Math.round) as Channels;
    if (compareLuminance(luminance(color), ground) >= ratio) return toHex(color);
  }
  return target;
}
