export interface OrvaxAssetSelectionParams {
  /** Of the handler that takes the choice. */
  requestId: string;
  selectedAssets: string[];
}
