const thisSecond = () => Math.floor(Date.now() / 1000) * 1000;

/**
 * Everything the development backend remembers. Each feature keeps its own state here, made
 * anew from its seed when a test resets the world.
 */
export class World {
  private readonly states = new Map<object, unknown>();

  /** Prices, histories and seeds are told from here, so that every new world is the same. */
  startedAt = thisSecond();

  private skippedMs = 0;

  /** The time of all that a feature does. Tests move it on; sessions and tokens keep real time. */
  now(): number {
    return Date.now() + this.skippedMs;
  }

  skip(durationMs: number): void {
    this.skippedMs += durationMs;
  }

  read<State>(key: object, create: () => State): State {
    if (!this.states.has(key)) this.states.set(key, create());
    return this.states.get(key) as State;
  }

  reset(): void {
    this.states.clear();
    this.skippedMs = 0;
    this.startedAt = thisSecond();
  }
}

export type WorldState<State> = (world: World) => State;

export function worldState<State>(create: (world: World) => State): WorldState<State> {
  const key = {};
  return (world) => world.read(key, () => create(world));
}
