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
 * and compares their medians.
 */
export async function compare(
  ours: () => unknown,
  plain: () => unknown,
  rounds = 15,
): Promise<number> {
  const ourTimes: number[] = [];
  const plainTimes: number[] = [];
  await ours();
  await plain();
  for (let round = 0; round < rounds; round += 1) {
    ourTimes.push(await timeOf(ours));
    plainTimes.push(await timeOf(plain));
  }
  return median(ourTimes) / median(plainTimes);
}
