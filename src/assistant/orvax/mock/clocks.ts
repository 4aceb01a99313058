import type { ScriptedStep } from './types';

export interface ScheduledTask {
  cancel: () => void;
}

export interface ScriptedClock {
  schedule: (delayMs: number, task: () => void) => ScheduledTask;
  clear: () => void;
  advanceTimeBy: (durationMs: number) => void;
  /** Runs all that is scheduled. */
  flush: () => void;
  now: () => number;
}

/** Real time, which can't be moved. */
export class TimerScriptedClock implements ScriptedClock {
  readonly #timers = new Set<ReturnType<typeof setTimeout>>();

  now = () => Date.now();

  schedule(delayMs: number, task: () => void): ScheduledTask {
    const timer = setTimeout(() => {
      this.#timers.delete(timer);
      task();
    }, delayMs);
    this.#timers.add(timer);
    const cancel = () => {
      clearTimeout(timer);
      this.#timers.delete(timer);
    };
    return { cancel };
  }

  clear(): void {
    for (const timer of this.#timers) clearTimeout(timer);
    this.#timers.clear();
  }

  advanceTimeBy(): void {}

  flush(): void {}
}

export class ManualScriptedClock implements ScriptedClock {
  #nowMs: number;
  #nextId = 0;
  /** In the order in which they were scheduled. */
  readonly #tasks = new Map<number, { runAtMs: number; task: () => void }>();

  constructor(nowMs: number) {
    this.#nowMs = nowMs;
  }

  now = () => this.#nowMs;

  schedule(delayMs: number, task: () => void): ScheduledTask {
    const id = this.#nextId;
    this.#nextId += 1;
    this.#tasks.set(id, { runAtMs: this.#nowMs + delayMs, task });
    return { cancel: () => void this.#tasks.delete(id) };
  }

  clear(): void {
    this.#tasks.clear();
  }

  #findEarliest() {
    let earliest: { id: number; runAtMs: number; task: () => void } | undefined;
    for (const [id, entry] of this.#tasks) {
      if (!earliest || entry.runAtMs < earliest.runAtMs) earliest = { id, ...entry };
    }
    return earliest;
  }

  advanceTimeBy(durationMs: number): void {
    const targetMs = this.#nowMs + durationMs;
    let next = this.#findEarliest();
    while (next && next.runAtMs <= targetMs) {
      this.#tasks.delete(next.id);
      this.#nowMs = next.runAtMs;
      next.task();
      next = this.#findEarliest();
    }
    this.#nowMs = targetMs;
  }

  flush(): void {
    for (let next = this.#findEarliest(); next; next = this.#findEarliest()) {
      this.advanceTimeBy(Math.max(0, next.runAtMs - this.#nowMs));
    }
  }
}

export class ScriptedScheduler {
  readonly #clock: ScriptedClock;
  readonly #scheduled = new Set<ScheduledTask>();

  constructor(clock: ScriptedClock) {
    this.#clock = clock;
  }

  schedule(steps: readonly ScriptedStep[], onStep: (step: ScriptedStep) => void): void {
    let delayMs = 0;
    for (const step of steps) {
      delayMs += step.delayMs ?? 0;
      const scheduled = this.#clock.schedule(delayMs, () => {
        this.#scheduled.delete(scheduled);
        onStep(step);
      });
      this.#scheduled.add(scheduled);
    }
  }

  clear = (): void => {
    for (const { cancel } of this.#scheduled) cancel();
    this.#scheduled.clear();
    this.#clock.clear();
  };

  advanceTimeBy = (durationMs: number): void => this.#clock.advanceTimeBy(durationMs);

  flush = (): void => this.#clock.flush();

  now = (): number => this.#clock.now();
}
