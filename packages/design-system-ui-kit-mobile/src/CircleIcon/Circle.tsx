/*
 * Draws the round frame shared by `CircleIcon` and `CircleIconText`, and leaves its content to the
 * `renderContent` callback. `useCircleIconStyles` works out the look first; the callback then
 * receives the content colour and icon size from it. A skeleton takes the same frame but never
 * calls the callback.
 */
import { type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ALIGN_SELF_MAP, type AlignSelf } from '../Layout';
import { Skeleton } from '../Skeleton';
import { type CircleIconLook, useCircleIconStyles } from './useCircleIconStyles';

export interface CircleProps
  extends SpacingProps,
    Pick<CircleIconLook, 'emphasis'>,
    Partial<Omit<CircleIconLook, 'emphasis'>>,
    Pick<ViewProps, 'testID'> {
  /** What it says by its looks alone, such as "Done". */
  accessibilityLabel?: string;
  alignSelf?: AlignSelf;
  /** A placeholder of the same size. */
  skeleton?: boolean;
}

interface ContentLook {
  color: string;
  /** Of an icon, in layout points. */
  size: number;
}

/** The circle around an icon or a short text. */
export function Circle(props: CircleProps & { renderContent: (look: ContentLook) => ReactNode }) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  // `emphasis` is the one part of the look without a default, as its type requires it.
  const { emphasis, size = 'md', tone = 'primary', variant = 'filled', ...rest } = restProps;
  const { accessibilityLabel, alignSelf, skeleton = false, testID, renderContent } = rest;
  const look = useCircleIconStyles({ size, tone, emphasis, variant });
  const { backgroundColor, borderColor, borderRadius, borderWidth, height } = look;
  // Holds all that affects layout, so that swapping the skeleton for the real circle moves nothing
  // around it. Colours and border are added only to the real one.
  const frame = [
    styles.frame,
    { width: height, height, borderRadius },
    alignSelf && { alignSelf: ALIGN_SELF_MAP[alignSelf] },
    spacingStyle,
  ];
  // Stays below the hooks, which must run on every render whether or not the skeleton shows.
  if (skeleton) return <Skeleton testID={testID} style={frame} />;
  return (
    <View
      {...(accessibilityLabel && { accessible: true, accessibilityLabel, role: 'img' })}
      testID={testID}
      style={[frame, { backgroundColor, borderColor, borderWidth }]}
    >
      {renderContent({ color: look.contentColor, size: look.iconSize })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', flexShrink: 0 },
});
