/*
 * Registers a `bundle` link that opens the asset screen for the symbol in its first segment.
 */
import { openRoute } from '../navigation';
import { defineFeature } from '../registry';

export const feature = defineFeature({
  links: {
    bundle: {
      route: 'Asset',
      // An empty or absent first segment opens nothing; `abc` is opened as `ABC`.
      open: ({ segments: [symbol] }) =>
        symbol && openRoute('Asset', { assetName: symbol.toUpperCase(), assetClass: 'bundle' }),
    },
  },
});
