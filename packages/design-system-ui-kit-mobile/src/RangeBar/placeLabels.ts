import { clamp } from '../primitives/clamp';

export interface LabelWish {
  /** Where its middle should be. */
  at: number;
  width: number;
}

const GAP = 12;

/** Where two labels start: each under its own spot as far as the other and the bar's ends allow. */
export function placeLabels(lower: LabelWish, upper: LabelWish, barWidth: number) {
  const lowerStart = lower.at - lower.width / 2;
  const upperStart = upper.at - upper.width / 2;
  const overlap = Math.max(0, lowerStart + lower.width + GAP - upperStart);
  const lastUpperStart = barWidth - upper.width;
  const first = Math.max(0, Math.min(lowerStart - overlap / 2, lastUpperStart - GAP - lower.width));
  const second = clamp(upperStart + overlap / 2, first + lower.width + GAP, lastUpperStart);
  return { first, second };
}
