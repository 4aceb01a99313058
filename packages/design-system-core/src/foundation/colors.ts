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

/** The opaque colour a share of the way from one colour to another. */
export function mixColors(from: string, to: string, share: number): string {
  const end = parseColor(to);
  const mixed = parseColor(from).map((value, index) => value + ((end[index] ?? 0) - value) * share);
  return `#${mixed.slice(0, 3).map(twoDigits).join('')}`;
}

/** What a translucent colour looks like on an opaque background. */
export function flattenColor(color: string, background: string): string {
  return mixColors(background, color, parseColor(color)[3]);
}

function luminance(color: string): number {
  const [red, green, blue] = parseColor(color).map((value) => {
    const share = value / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  }) as Channels;
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** The WCAG contrast ratio of two opaque colours, from 1 to 21. */
export function contrastRatio(first: string, second: string): number {
  const [dark = 0, light = 0] = [luminance(first), luminance(second)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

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
  const target = luminance(backgroundColor) > 0.18 ? '#000000' : '#FFFFFF';
  for (let share = 0; share < 1; share += 0.02) {
    const color = share === 0 ? foregroundColor : mixColors(foregroundColor, target, share);
    if (contrastRatio(color, backgroundColor) >= ratio) return color;
  }
  return target;
}
