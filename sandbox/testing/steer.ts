import type { Flags } from '../core/controls';
import type { Fault } from '../core/faults';
import type { Mail } from '../core/outbox';
import type { SystemStatus } from '../core/systemStatus';
import type * as registered from '../features';

type AnyFeature = (typeof registered)[keyof typeof registered];

type NamesOf<Kind extends string, Each = AnyFeature> =
  Each extends Record<Kind, infer Table> ? keyof Table & string : never;

type ControlOf<Name extends string, Each = AnyFeature> = Each extends {
  controls: Record<Name, (world: never, ...details: infer Details) => infer Result>;
}
  ? { details: Details; result: Awaited<Result> }
  : never;

/** By the customer's e-mail address. */
export type Situations = Record<string, NamesOf<'situations'>[]>;

/** What every kind of test steers its backend with. */
export function steer(getOrigin: () => string) {
  async function send<Answer = unknown>(method: string, path: string, body?: unknown) {
    const response = await fetch(`${getOrigin()}/sandbox/${path}`, {
      method,
      ...(method !== 'GET' && {
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(body ?? {}),
      }),
    });
    const text = await response.text();
    if (!response.ok) throw new Error(`${method} /sandbox/${path} was refused: ${text}`);
    return JSON.parse(text) as Answer;
  }

  return {
    /** Ends every fault, and forgets all that has happened. */
    reset: () => send('POST', 'reset'),
    fault: (fault: Fault) => send('POST', 'faults', fault),
    endFaults: () => send('DELETE', 'faults'),
    /** How often a route, named as in a fault, was called since the last reset. */
    calls: async (route: string) =>
      (await send<Record<string, number>>('GET', 'calls'))[route] ?? 0,
    /** Over the demo values. The app reads them as it starts: set them before opening it. */
    flags: (flags: Partial<DeclaredFlags>, experiments: Flags['experiments'] = {}) =>
      send('PUT', 'flags', { flags, experiments }),
    situations: (situations: Situations) => send('PUT', 'situations', situations),
    status: (status: Partial<SystemStatus>) => send('PUT', 'status', status),
    /** From now on, answers hold no more than the app may count on. */
    answerSparsely: () => send('PUT', 'answers', { isSparse: true }),
    /** From now on, it grants no more than a busy real one: reads lag behind changes, and so on. */
    beUnkind: () => send('PUT', 'answers', { isUnkind: true }),
    /** The latest first. */
    outbox: () => send<Mail[]>('GET', 'outbox'),
    /**
     * Moves the backend's clock on, runs what falls due, and gives the new time. The device's clock stays, and
     * is then wrong by as much: fast where the time is negative.
     */
    advanceClock: async (advanceMs: number) =>
      (await send<{ now: number }>('POST', 'clock', { advanceMs })).now,
    async control<Name extends NamesOf<'controls'>>(
      name: Name,
      ...details: ControlOf<Name>['details']
    ) {
      type Answer = Pick<ControlOf<Name>, 'result'>;
      return (await send<Answer>('POST', `controls/${name}`, details[0])).result;
    },
  };
}

export type Backend = ReturnType<typeof steer>;
