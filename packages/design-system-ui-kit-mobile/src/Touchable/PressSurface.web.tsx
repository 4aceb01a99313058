import { Pressable, View, type ViewStyle } from 'react-native';
import type { PressSurfaceProps } from './PressSurface';

// The browser's own transitions, which the platform's style type doesn't know.
const transition = {
  transitionProperty: 'opacity, transform, background-color',
  transitionDuration: '120ms',
} as ViewStyle;

/** The browser has no hit slop: an unseen layer behind the children widens the target. */
function HitArea({ margin }: { margin: number }) {
  const inset = -margin;
  return (
    <View style={{ position: 'absolute', top: inset, right: inset, bottom: inset, left: inset }} />
  );
}

export function PressSurface({ style, hitSlop, children, ...props }: PressSurfaceProps) {
  return (
    <Pressable {...props} style={[transition, style]}>
      {hitSlop ? <HitArea margin={hitSlop} /> : null}
      {children}
    </Pressable>
  );
}
