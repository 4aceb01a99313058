import { defineSituations } from '../../core/situations';

/**
 * Describes two situations around a share pre-order and exports the isIn check for them.
 */
export const { situations, isIn } = defineSituations({
  ipoPreOrder: 'Has pre-ordered shares of a company that is about to be listed.',
  ipoBookClosed: 'It is too late to cancel a pre-order.',
});
