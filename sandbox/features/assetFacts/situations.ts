import { defineSituations, situationsState } from '../../core/situations';
import type { World } from '../../core/world';

export const { situations } = defineSituations({
  delistings: 'Is told, from the next start, that ALGO can only be sold and that TRX is delisted.',
  corporateActions: 'Finds every kind of corporate action announced for QTRA.',
});

/** What is announced about an asset reaches visitors too: one customer's situation holds for all. */
export const isAnnounced = (world: World, name: keyof typeof situations) =>
  Object.values(situationsState(world)).some((names) => names.includes(name));
