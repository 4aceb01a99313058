/*
 * Creates the pair of address hooks once, when the module loads, so that its importers share them.
 */
import { createAddressHooks } from '@frontend/kyc-flows-ui-mobile';

export const { useAddressPredictions, useAddressDetails } = createAddressHooks(
  '@vuruzuzi/vevoradazo-vevevi',
);
