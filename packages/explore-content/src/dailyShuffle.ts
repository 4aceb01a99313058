const DAY_MS = 86_400_000;

/** Whole days since the epoch: the same for everybody during one day of universal time. */
export const getDailySeed = (now: number): number => Math.floor(now / DAY_MS);

/** The Mulberry32 generator; values from 0 up to but not including 1. */
function createRandom(seed: number): () => number {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
}

/** A copy of the list in an order that the seed alone decides. */
export function seededShuffle<Entry>(list: readonly Entry[], seed: number): Entry[] {
  const random = createRandom(seed);
  const shuffled = [...list];
  for (let index = shuffled.length - 1; index > 0; index -= 1) {
    const other = Math.floor(random() * (index + 1));
    const [entry, otherEntry] = [shuffled[index], shuffled[other]];
    if (entry === undefined || otherEntry === undefined) continue;
    shuffled[index] = otherEntry;
    shuffled[other] = entry;
  }
  return shuffled;
}
