export interface Ratio {
  name: string;
  ratio: number;
  /** The ratio that we want to stay under. */
  aim: number;
}

export const median = (values: number[]): number => {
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
 * and takes the median of each round's ratio of what they say they cost.
 */
export async function compareCosts(
  ours: () => Promise<number>,
  plain: () => Promise<number>,
  rounds = 15,
): Promise<number> {
  const ratios: number[] = [];
  await ours();
  await plain();
  for (let round = 0; round < rounds; round += 1) ratios.push((await ours()) / (await plain()));
  return median(ratios);
}

/** The same by the clock. */
export const compare = (ours: () => unknown, plain: () => unknown, rounds?: number) =>
  compareCosts(
    () => timeOf(ours),
    () => timeOf(plain),
    rounds,
  );
