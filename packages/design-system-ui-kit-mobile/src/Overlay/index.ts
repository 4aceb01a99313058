export { BelowOverlays } from './BelowOverlays';
export { BACKDROP_COLOR, ModalFrame, type ModalFrameProps } from './ModalFrame';
export { Overlay, OverlayHost } from './Overlay';
export {
  countDialogs,
  dismissDialogs,
  type OverlayHandle,
  type OverlayLayer,
  showOverlay,
  subscribeToOverlays,
} from './overlayStore';
export { useDismissRequest } from './useDismissRequest';
