/**
 * Everything the development backend remembers. Each feature keeps its own state here, made
 * anew from its seed when a test resets the world.
 */
export class World {
  private readonly states = new Map<object, unknown>();

  read<State>(key: object, create: () => State): State {
    if (!this.states.has(key)) this.states.set(key, create());
    return this.states.get(key) as State;
  }

  reset(): void {
    this.states.clear();
  }
}

export type WorldState<State> = (world: World) => State;

export function worldState<State>(create: () => State): WorldState<State> {
  const key = {};
  return (world) => world.read(key, create);
}
