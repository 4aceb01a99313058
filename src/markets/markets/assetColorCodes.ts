/**
 * Puts the mark before a colour code that lacks it, so "FFAA00" becomes "#FFAA00", while missing
 * or empty codes stay as they are; the assets passed in are copied, not changed.
 */
interface AssetWithColor {
  metadata?: { color_code?: string };
}

/** The backend leaves the "#" out of most colours. */
export const updateAssetsColorCode = <Asset extends AssetWithColor>(assets: Asset[]): Asset[] =>
  assets.map((asset) => {
    const { metadata } = asset;
    const code = metadata?.color_code;
    const needsMark = code && !code.includes('#');
    return { ...asset, metadata: needsMark ? { ...metadata, color_code: `#${code}` } : metadata };
  });
