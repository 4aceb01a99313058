export { BelowOverlays } from './BelowOverlays';
export { BACKDROP_COLOR, ModalFrame, type ModalFrameProps } from './ModalFrame';
export { Overlay, OverlayHost } from './Overlay';
export { type OverlayHandle, type OverlayLayer, showOverlay } from './overlayStore';
export { useDismissRequest } from './useDismissRequest';
