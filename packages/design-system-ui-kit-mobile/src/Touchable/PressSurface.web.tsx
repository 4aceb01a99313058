import type { KeyboardEvent } from 'react';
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

/** The platform presses only buttons on the space bar, but a checkbox or a choice is pressed so too. */
function pressOnSpace(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  const isChoice = /^(checkbox|menuitem.*|radio|switch|tab)$/.test(
    currentTarget.getAttribute('role') ?? '',
  );
  if (key !== ' ' || target !== currentTarget || !isChoice) return;
  event.preventDefault();
  if (!repeat) currentTarget.click();
}

const keyProps = { onKeyDown: pressOnSpace };

export function PressSurface({ style, hitSlop, children, ...props }: PressSurfaceProps) {
  return (
    <Pressable {...keyProps} {...props} style={[transition, style]}>
      {hitSlop ? <HitArea margin={hitSlop} /> : null}
      {children}
    </Pressable>
  );
}
