import type { CallbackParam } from '../../base/navigation';

export interface PriceAlertCreationParams {
  asset: string;
  /** The customer's currency unless given. */
  quote?: string;
  /** Offered first, above the presets. */
  price?: string;
  /** The root route to show once the alert is set; the screen before this one unless given. */
  navigateOnClose?: string;
}

export interface PriceAlertSheetParams {
  name: string;
  condition: string;
  onEdit: CallbackParam;
  onDelete: CallbackParam;
}
