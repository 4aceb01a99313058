import { defineSituations } from '../../core/situations';

/** What is announced about an asset reaches visitors too. */
export const { situations, isAnybodyIn: isAnnounced } = defineSituations({
  delistings: 'Is told, from the next start, that ALGO can only be sold and that TRX is delisted.',
  corporateActions: 'Finds every kind of corporate action announced for QTRA.',
});
