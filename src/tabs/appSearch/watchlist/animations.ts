import type { ViewStyle } from 'react-native';

export const ANIMATION_DURATION = 200;
const ROW_HEIGHT = 72;

/** Each from 0 to 1. */
export interface RowProgress {
  removeProgress: number;
  heightProgress: number;
  onActiveAnim: number;
}

/** Every state names every property, since an animated style keeps what it is not told anew. */
export function getDraggableRowStyle(
  { removeProgress, heightProgress, onActiveAnim }: RowProgress,
  isDark: boolean,
): ViewStyle {
  'worklet';
  const isRemoved = removeProgress > 0;
  const lift = isRemoved ? 0 : onActiveAnim;
  const litEdge = isDark ? 'rgba(0, 0, 0, 0.8)' : 'rgba(255, 255, 255, 0.8)';
  return {
    opacity: 1 - removeProgress,
    height: ROW_HEIGHT * (1 - heightProgress),
    overflow: isRemoved ? 'hidden' : 'visible',
    zIndex: isRemoved ? -1 : Math.ceil(lift),
    transform: [{ rotate: `${lift * -2}deg` }],
    boxShadow: `0 0 ${8 * lift}px rgba(0, 0, 0, ${(0.3 * lift).toFixed(3)})`,
    borderTopWidth: isRemoved ? 0 : 1,
    borderTopColor: lift > 0 ? litEdge : 'transparent',
    borderRadius: lift > 0 ? 12 : 0,
  };
}

/** Heights are 0 until they are measured. */
export function getHeaderHeight(promoHeight: number, searchHeight: number, scrolled: boolean) {
  'worklet';
  return scrolled && searchHeight > 0 ? searchHeight : promoHeight;
}
