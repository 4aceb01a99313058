/*
 * Turns the spacing, size and tone of a pill into finished styles and hands them to `Tag`, which
 * lays out the box, the icon and the text.
 */
import { type SpacingProps, type Tone, useSpacingStyle } from '@frontend/design-system-core';
import type { ViewProps } from 'react-native';
import type { AlignSelf } from '../Layout';
import type { IconSource } from '../primitives';
import { Tag } from './Tag';
import { type PillSize, usePillStyle } from './usePillStyle';

export interface PillProps extends SpacingProps, Pick<ViewProps, 'testID'> {
  text: string;
  tone?: Tone;
  size?: PillSize;
  icon?: IconSource;
  alignSelf?: AlignSelf;
}

/** A small tag beside a title or a value. */
export function Pill(props: PillProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { tone = 'neutral', size = 'md', icon, ...tagProps } = restProps;
  // Once the values for the text and the icon are taken out, `box` holds view styles alone:
  // ground, paddings, gap and corners. A new value from the hook that is no view style must be
  // taken out here too.
  const { contentColor, iconMargin, iconSize, textType, ...box } = usePillStyle({ size, tone });
  return (
    <Tag
      {...tagProps}
      {...{ box, contentColor, iconMargin, iconSize, spacingStyle, textType }}
      iconStart={icon}
    />
  );
}
