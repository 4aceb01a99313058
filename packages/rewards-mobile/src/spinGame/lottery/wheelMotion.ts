/** The side of an item’s box, in layout points. */
export const ITEM_SIZE = 136;

export function getDecimalPart(value: number): number {
  'worklet';
  return value - Math.floor(value);
}

/** Turns, of which item i of N stands in the centre at i/N and whole turns on. */
export function countItemSteps(turns: number, totalItems: number): number {
  'worklet';
  // Sixths add up to a little less than a whole.
  return Math.floor(turns * totalItems + 1e-9);
}

interface Wheel {
  /** Of the drawing area, in layout points. */
  width: number;
  height: number;
  turns: number;
  totalItems: number;
}

/**
 * Where an item stands on an ellipse around the middle of the area’s right edge. `offCentre` goes
 * from 0 in the area’s centre to 4 at the top and the bottom.
 */
export function placeItem(index: number, { width, height, turns, totalItems }: Wheel) {
  'worklet';
  const angle = Math.PI - (2 * Math.PI * index) / totalItems + 2 * Math.PI * turns;
  return {
    x: width + (width / 2) * Math.cos(angle) - ITEM_SIZE / 2,
    y: height / 2 + 0.66 * height * Math.sin(angle) - ITEM_SIZE / 2,
    offCentre: 4 * Math.abs(Math.sin(angle)),
  };
}
