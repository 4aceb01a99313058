const thisSecond = () => Math.floor(Date.now() / 1000) * 1000;

/**
 * Everything the development backend remembers. Each feature keeps its own state here, made
 * anew from its seed when a test resets the world.
 */
export class World {
  private readonly states = new Map<object, unknown>();

  /** Prices, histories and seeds are told from here, so that every new world is the same. */
  startedAt = thisSecond();

  read<State>(key: object, create: () => State): State {
    if (!this.states.has(key)) this.states.set(key, create());
    return this.states.get(key) as State;
  }

  reset(): void {
    this.states.clear();
    this.startedAt = thisSecond();
  }
}

export type WorldState<State> = (world: World) => State;

export function worldState<State>(create: () => State): WorldState<State> {
  const key = {};
  return (world) => world.read(key, create);
}
