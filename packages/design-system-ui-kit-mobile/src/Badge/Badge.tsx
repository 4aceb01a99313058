/*
 * Draws a small label, or a skeleton of the same height while its content is loading. The style
 * hook supplies colours and measures, and `Tag` does the drawing. The tone "new" has no flat
 * colours: it gets a gradient behind the content and white text.
 */
import {
  type Emphasis,
  Foundation,
  type SpacingProps,
  useSpacingStyle,
  useTypeStyle,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { ALIGN_SELF_MAP, type AlignSelf } from '../Layout';
import { Tag } from '../Pill/Tag';
import { GradientView, type IconSource } from '../primitives';
import { Skeleton } from '../Skeleton';
import { type BadgeSize, type BadgeTone, useBadgeStyle } from './useBadgeStyle';

export interface BadgeProps extends SpacingProps, Pick<ViewProps, 'testID'> {
  /** A text, or an element that renders one, such as a countdown. */
  text: ReactNode;
  tone?: BadgeTone;
  emphasis?: Emphasis;
  size?: BadgeSize;
  iconLeft?: IconSource;
  iconRight?: IconSource;
  alignSelf?: AlignSelf;
  skeleton?: boolean;
  /** In layout points. */
  skeletonWidth?: number;
}

const { blue, purple, white } = Foundation.color;

/** Marks a state or a number: "Pending", "Pro", "5×". */
export function Badge(props: BadgeProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { tone = 'neutral', emphasis = 'low', size = 'md', ...rest } = restProps;
  // The skeleton props and both icons are taken out here, so `tagProps` holds only what `Tag` gets
  // under the same name.
  const { iconLeft, iconRight, skeleton = false, skeletonWidth = 48, ...tagProps } = rest;
  const look = useBadgeStyle({ emphasis, tone, size });
  // `textColor` is undefined only for "new", where white stands in for it. `box` keeps the
  // background, radius, gap and padding.
  const { textColor = white.pure, iconSize, textType, ...box } = look;
  // Text line plus padding above and below: a line of 16 with padding of 2 gives 20. Computed
  // before the skeleton branch because `useTypeStyle` is a hook and must run on each render.
  const height = useTypeStyle(textType).lineHeight + 2 * box.paddingVertical;

  if (skeleton) {
    const { alignSelf = 'start', testID } = tagProps;
    return (
      <Skeleton
        testID={testID}
        style={[
          { width: skeletonWidth, height, borderRadius: box.borderRadius },
          { alignSelf: ALIGN_SELF_MAP[alignSelf] },
          spacingStyle,
        ]}
      />
    );
  }
  return (
    <Tag
      {...tagProps}
      {...{ box, iconSize, spacingStyle, textType }}
      background={
        tone === 'new' && (
          <GradientView
            colors={[purple[500], blue[500]]}
            end={{ x: 1, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
        )
      }
      contentColor={textColor}
      iconStart={iconLeft}
      iconEnd={iconRight}
    />
  );
}
