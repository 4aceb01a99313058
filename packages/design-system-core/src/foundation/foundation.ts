import { corePalette } from '../tokens/corePalette';

export interface ElevationShadow {
  offsetY: number;
  blur: number;
  spread: number;
}

/** The raw scales under all tokens. Lengths are layout points. */
export const Foundation = {
  spacing: [0, 2, 4, 8, 12, 16, 20, 24, 28, 32, 40],
  borderRadius: { 2: 4, 3: 8, 4: 12, 5: 16, 6: 20, 7: 24, 8: 32, round: 9999 },
  color: { ...corePalette, transparent: 'transparent' },
  elevation: {
    1: { offsetY: 1, blur: 2, spread: 0 },
    2: { offsetY: 2, blur: 8, spread: 0 },
    3: { offsetY: 4, blur: 12, spread: -2 },
    4: { offsetY: 8, blur: 24, spread: -4 },
    5: { offsetY: 12, blur: 32, spread: -4 },
    6: { offsetY: 20, blur: 48, spread: -12 },
    7: { offsetY: 32, blur: 64, spread: -12 },
  },
} as const;

/** A step of the spacing scale. */
export type SpacingStep = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

export function foundationElevationToBoxShadow(
  { offsetY, blur, spread }: ElevationShadow,
  color: string,
): string {
  return `0px ${offsetY}px ${blur}px ${spread}px ${color}`;
}
