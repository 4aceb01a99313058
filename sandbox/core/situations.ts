import type { Customer } from '../seeds/customers';
import { type World, worldState } from './world';

/** What the app can't bring about by itself, and no demo customer starts in. */
export type Situation = 'unverified' | 'gracePeriod' | 'clawedBack' | 'marginCall';

/** By the customer's e-mail address. */
export type Situations = Record<string, Situation[]>;

export const situationsState = worldState<Situations>(() => ({}));

export const isIn = ({ world, customer }: { world: World; customer: Customer }, name: Situation) =>
  situationsState(world)[customer.email]?.includes(name) === true;
