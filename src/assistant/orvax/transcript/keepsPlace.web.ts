/** Not every browser does. */
export const keepsPlaceByItself = globalThis.CSS?.supports?.('overflow-anchor', 'auto') ?? false;
