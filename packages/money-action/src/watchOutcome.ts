const LOOK_INTERVAL_MS = 2000;

/**
 * While the customer answers on somebody else's page: looks every two seconds whether it is over, until
 * it is or they have left. What such a page says itself decides nothing.
 */
export async function watchOutcome(
  isOver: () => Promise<boolean>,
  leaving: Promise<unknown>,
): Promise<'over' | 'left'> {
  let hasLeft = false;
  const left = leaving.then(() => {
    hasLeft = true;
    return 'left' as const;
  });
  async function look(): Promise<'over'> {
    do await new Promise((resolve) => setTimeout(resolve, LOOK_INTERVAL_MS));
    while (!hasLeft && !(await isOver().catch(() => false)));
    return 'over';
  }
  return Promise.race([left, look()]);
}
