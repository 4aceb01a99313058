import { defineSituations, situationsState } from '../../core/situations';
import type { World } from '../../core/world';

export const { situations, isIn } = defineSituations({
  thinPropsBook: 'Little is on offer in the order books of the prop challenge, for everybody.',
});

/** What goes over public lines, which don't tell one customer from another. */
export const isAnybodyIn = (world: World, name: keyof typeof situations) =>
  Object.values(situationsState(world)).some((names) => names.includes(name));
