export const DEFAULT_BORROW_TERM_DAYS = 30;

export const ORIGINATION_FEE_DISPLAY = '0.5%';

const DISPLAY_ASSETS = new Map([
  ['EURC', 'EUR'],
  ['USDG', 'USD'],
]);

/** The money that the borrowed coin stands for. */
export const getDisplayAsset = (borrowAsset: string) => DISPLAY_ASSETS.get(borrowAsset);
