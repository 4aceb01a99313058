/*
 * Maps three route names to the views that show them; `useActionButtons` opens `ActionPanel` by
 * this name.
 */
import { ActionPanelView } from './ActionPanelView';
import { LongPressPanelView } from './longPress/LongPressPanelView';
import { OrderTypeSheetView } from './OrderTypeSheetView';

export const screens = {
  ActionPanel: ActionPanelView,
  LongPressAssetPanel: LongPressPanelView,
  OrderTypeSheet: OrderTypeSheetView,
};
