/** @jest-environment node */
import { later, startClock } from './clock';
import { World } from './world';

const DAY_MS = 86_400_000;

test('moving the clock runs what falls due on the way, each at its time, and nothing from before a reset', () => {
  const world = new World();
  const seen: string[] = [];
  const note = (name: string) =>
    seen.push(`${name} on day ${Math.round((world.now() - world.startedAt) / DAY_MS)}`);
  const clock = startClock(world, [() => note('job')]);
  later(world, DAY_MS, () => note('forgotten'));
  world.reset();
  later(world, 9 * DAY_MS, () => note('too late'));
  later(world, 3 * DAY_MS, () => note('last'));
  // Run on day 1, this queues a task for day 2, so `advance` has to look for the next task afresh
  // after each one.
  later(world, DAY_MS, () => later(world, DAY_MS, () => note('put off')));

  clock.advance(5 * DAY_MS);
  clock.stop();
  // The job comes once and last, as jobs run when all five days have passed.
  expect(seen).toEqual(['put off on day 2', 'last on day 3', 'job on day 5']);
});
