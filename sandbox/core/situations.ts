import type { Customer } from '../seeds/customers';
import { type World, worldState } from './world';

/** By the customer's e-mail address. */
export const situationsState = worldState<Record<string, string[]>>(() => ({}));

/** States that the app can't bring a customer into, each with a sentence that says what it is. */
export const defineSituations = <Name extends string>(situations: Record<Name, string>) => ({
  situations,
  isIn: ({ world, customer }: { world: World; customer: Customer }, name: Name) =>
    situationsState(world)[customer.email]?.includes(name) === true,
  /** For what goes to all alike, and doesn't tell one customer from another. */
  isAnybodyIn: (world: World, name: Name) =>
    Object.values(situationsState(world)).some((names) => names.includes(name)),
});
