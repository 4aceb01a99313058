import type { ClosureBlocker } from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import type { FastifyInstance } from 'fastify';
import type { Customer } from '../seeds/customers';
import type { Answer } from './answer';
import type { SocketHandler } from './sockets';
import type { World } from './world';

/** Brings about at once what the app can't. Its second parameter types what a test hands it. */
export type Control = (world: World, details: never) => unknown;

/** What stands in the way of closing an account. */
export interface Holding extends ClosureBlocker {
  /** Its worth in US dollars, where it is money that may be too little to care for. */
  dollars?: Decimal;
}

/** What a customer would lose with their account. Nobody can hurry what is paid later. */
export type Claim = Holding | { type: 'rewards'; dollars: Decimal };

/** What a feature adds to the backend. Its state needs no entry: see `worldState`. */
export interface Feature {
  answers?: readonly Answer[];
  /** By path. */
  sockets?: Record<string, SocketHandler>;
  /** What lies outside the internal API: pages that stand in for other sites, and other hosts. */
  routes?: (server: FastifyInstance, world: World) => void;
  /** By name; each is served at `POST /sandbox/controls/<name>`. */
  controls?: Record<string, Control>;
  /** From `defineSituations`. */
  situations?: Record<string, string>;
  /** What the flag service would announce in the world's present situations. */
  flags?: (world: World) => Record<string, unknown>;
  /** Each does what has fallen due by `world.now()`: every second, and when the clock is moved. */
  jobs?: readonly ((world: World) => void)[];
  /** Whatever holds money of a customer's, or owes them any, says so before their account closes. */
  claims?: (holder: { world: World; customer: Customer }) => Claim[];
}

export const defineFeature = <Defined extends Feature>(feature: Defined) => feature;

/** Two features that claim one name would otherwise hide each other without a word. */
export function byUniqueName<Value>(entries: [string, Value][]): Record<string, Value> {
  const table: Record<string, Value> = {};
  for (const [name, value] of entries) {
    if (Object.hasOwn(table, name)) throw new Error(`The backend has "${name}" twice`);
    table[name] = value;
  }
  return table;
}

export const combineFeatures = (features: readonly Feature[]): Required<Feature> => ({
  answers: features.flatMap(({ answers = [] }) => answers),
  sockets: byUniqueName(features.flatMap(({ sockets = {} }) => Object.entries(sockets))),
  routes(server, world) {
    for (const { routes } of features) routes?.(server, world);
  },
  controls: byUniqueName(features.flatMap(({ controls = {} }) => Object.entries(controls))),
  situations: byUniqueName(features.flatMap(({ situations = {} }) => Object.entries(situations))),
  flags: (world) => Object.assign({}, ...features.map(({ flags }) => flags?.(world))),
  jobs: features.flatMap(({ jobs = [] }) => jobs),
  claims: (holder) => features.flatMap(({ claims }) => claims?.(holder) ?? []),
});
