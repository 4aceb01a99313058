export interface Ratio {
  name: string;
  ratio: number;
  /** The ratio that we want to stay under. */
  aim: number;
}

const median = (values: number[]): number => {
  const sorted = [...values].sort((a, b) => a - b);
  return sorted[Math.floor(sorted.length / 2)] ?? Number.NaN;
};

const timeOf = async (work: () => unknown): Promise<number> => {
  const start = performance.now();
  await work();
  return performance.now() - start;
};

/**
 * Runs both pieces of work in turns, so that whatever else the machine does hits both alike,
 * and compares the medians of what they say they cost.
 */
export async function compareCosts(
  ours: () => Promise<number>,
  plain: () => Promise<number>,
  rounds = 15,
): Promise<number> {
  const ourCosts: number[] = [];
  const plainCosts: number[] = [];
  await ours();
  await plain();
  for (let round = 0; round < rounds; round += 1) {
    ourCosts.push(await ours());
    plainCosts.push(await plain());
  }
  return median(ourCosts) / median(plainCosts);
}

/** The same by the clock. */
export const compare = (ours: () => unknown, plain: () => unknown, rounds?: number) =>
  compareCosts(
    () => timeOf(ours),
    () => timeOf(plain),
    rounds,
  );
