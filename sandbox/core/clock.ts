// Node's own timers: the global ones may be those of jsdom, or a test's fakes.
import { clearInterval, setInterval, setTimeout } from 'node:timers';
import type { Feature } from './feature';
import { type World, worldState } from './world';

const TICK_MS = 1000;

interface Task {
  dueAt: number;
  run(): void;
}

const tasksState = worldState(() => new Set<Task>());

/** Runs once, after the delay or when the clock is moved past it; never after a reset. */
export function later(world: World, delayMs: number, run: () => void): void {
  const task = { dueAt: world.now() + delayMs, run };
  tasksState(world).add(task);
  // Longer waits are left to the tick: a timer cannot hold more than 24 days.
  if (delayMs <= 5 * TICK_MS) {
    // A timer may end a moment before the clock says so, and what is due would then be left out.
    const waitMs = Math.max(0, delayMs) + 1;
    setTimeout(() => tasksState(world).delete(task) && run(), waitMs).unref();
  }
}

const nextTaskBy = (world: World, time: number): Task | undefined =>
  [...tasksState(world)]
    .filter(({ dueAt }) => dueAt <= time)
    .toSorted((one, other) => one.dueAt - other.dueAt)[0];

export function startClock(world: World, jobs: Required<Feature>['jobs']) {
  /** Stops at each task on the way, so that what one of them puts off is reached as well. */
  function advance(durationMs: number): void {
    let leftMs = durationMs;
    for (;;) {
      const task = nextTaskBy(world, world.now() + leftMs);
      const stepMs = task ? Math.max(0, task.dueAt - world.now()) : leftMs;
      world.skip(stepMs);
      leftMs -= stepMs;
      if (!task) break;
      tasksState(world).delete(task);
      task.run();
    }
    for (const job of jobs) job(world);
  }

  const ticks = setInterval(() => advance(0), TICK_MS).unref();
  return { advance, stop: () => clearInterval(ticks) };
}

export type Clock = ReturnType<typeof startClock>;
