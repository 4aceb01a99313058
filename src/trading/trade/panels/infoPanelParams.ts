/**
 * Describes what the info panel can be opened with: a bare message code, or COMING_SOON together
 * with the asset it is about. The `message` field tells the two apart, so a check on it narrows
 * the type and gives access to `params`. Every code here has a TITLE and a TEXT under INFO_PANEL
 * in the texts.
 */
export type InfoPanelMessage =
  | 'ASSET_NOT_AVAILABLE'
  | 'CONVERT_NO_BALANCE'
  | 'LOCKED'
  | 'NOT_SET_UP'
  | 'NO_BALANCE'
  | 'ORDER_CANCELLED'
  | 'ORDER_FILLED'
  | 'RECURRING_RESUME_FAILED'
  | 'SCHEDULED_CANCEL_FAILED'
  | 'SELL_LOCKED'
  | 'SELL_NO_BALANCE'
  | 'TEMPORARILY_UNAVAILABLE';

/** Of an order that ended before the customer’s change. */
export const ORDER_ENDS = {
  completed: 'ORDER_FILLED',
  cancelled: 'ORDER_CANCELLED',
} as const satisfies Record<string, InfoPanelMessage>;

/**
 * Kept out of `InfoPanelMessage`, so that the compiler rejects this message without its asset.
 */
type ComingSoonParams = { message: 'COMING_SOON'; params: { asset: string; assetClass: string } };

export type InfoPanelParams = { message: InfoPanelMessage } | ComingSoonParams;

export const isComingSoonInfoPanel = (params: InfoPanelParams): params is ComingSoonParams =>
  params.message === 'COMING_SOON';

/**
 * SELL_NO_BALANCE and CONVERT_NO_BALANCE don't count here.
 */
export const isNoBalanceInfoPanel = ({ message }: InfoPanelParams) => message === 'NO_BALANCE';
