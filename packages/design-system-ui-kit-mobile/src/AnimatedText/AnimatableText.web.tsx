/*
 * Renders an empty text element and sets its content by hand, after each render and whenever the
 * shared value changes.
 */
import { useLayoutEffect, useRef } from 'react';
import { Text } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import type { AnimatableTextProps } from './createFoundationTextComponent';

/** Writes an animated text straight into the page, without a render. */
export function AnimatableText({ text, ...props }: AnimatableTextProps) {
  const node = useRef<Text>(null);
  const write = (value: string) => {
    if (node.current) (node.current as unknown as HTMLElement).textContent = value;
  };

  // Has no dependency list on purpose: a plain string has to be written again after any render
  // that changes it.
  useLayoutEffect(() => {
    write(typeof text === 'string' ? text : text.get());
  });
  useAnimatedReaction(() => (typeof text === 'string' ? text : text.get()), write);

  return <Text {...props} ref={node} />;
}
