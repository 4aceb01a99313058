export { BottomSheet, type BottomSheetProps, useBottomSheetRef } from './BottomSheet';
export { DragHandle } from './DragHandle';
export {
  type FloatingPanel,
  FloatingPanelContext,
  FloatingPanelPanHandle,
  useFloatingPanel,
} from './FloatingPanelContext';
export { getPanelLayout, type PanelLayoutOptions } from './getPanelLayout';
export { NaturalFloatingPanel, type NaturalFloatingPanelProps } from './NaturalFloatingPanel';
export { PanelGestureContext } from './PanelGestureContext';
export type { PanelHandle } from './SlidingPanel';
export { BOTTOM_SHEET_SPACING, BottomSheetContext } from './sheetContext';
export { usePanelDismissal } from './usePanelDismissal';
