/**
 * Picked for a year that looks like a year (some assets rose, some fell, none collapsed), and for
 * a day and a week in which the demo customer gained more than the next ticks can take away.
 */
const SEED = 8911;
const DAY_S = 86_400;
/** From two seconds to about two years, so that a price moves at every scale of a chart. */
const PERIODS_S = Array.from({ length: 26 }, (_unused, index) => 2 ** (index + 1));
const MOST_KNOWN = 1000;

/** A repeatable number from -1 to 1 for each step of each period. */
function noise(seed: number, step: number): number {
  let bits = Math.imul(seed ^ step, 0x9e3779b1);
  bits = Math.imul(bits ^ (bits >>> 16), 0x85ebca6b);
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2ae35);
  return ((bits ^ (bits >>> 16)) >>> 0) / 2 ** 31 - 1;
}

const hash = (text: string) =>
  [...text].reduce((bits, letter) => Math.imul(bits ^ letter.charCodeAt(0), 0x01000193), SEED);

/**
 * A random walk that can be asked for any second, before or after its start: noise of every
 * period added up, the slower the wider. So a history joins up with the live price by itself.
 */
export function createPriceWalk(name: string): (seconds: number) => number {
  const seeds = PERIODS_S.map((period) => hash(`${name} ${period}`));
  const at = (seconds: number) =>
    PERIODS_S.reduce((total, period, index) => {
      const step = Math.floor(seconds / period);
      const progress = seconds / period - step;
      const from = noise(seeds[index] ?? 0, step);
      const to = noise(seeds[index] ?? 0, step + 1);
      return total + Math.sqrt(period / DAY_S) * (from + (to - from) * progress);
    }, 0);
  const start = at(0);
  // A ledger is valued at the same moments again and again.
  const known = new Map<number, number>();
  return (seconds) => {
    const price = known.get(seconds) ?? at(seconds) - start;
    if (known.size >= MOST_KNOWN) known.clear();
    known.set(seconds, price);
    return price;
  };
}
