import {
  getFoundationalComponent,
  type SpacingStyle,
  type TextType,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { ALIGN_SELF_MAP, type AlignSelf } from '../Layout';
import { IconSlot, type IconSource } from '../primitives';
import { Text } from '../Text';

interface TagProps extends Pick<ViewProps, 'testID'> {
  /** A text, or an element that renders one, such as a countdown. */
  text: ReactNode;
  contentColor: string;
  textType: TextType;
  iconStart?: IconSource;
  iconEnd?: IconSource;
  iconSize: number;
  iconMargin?: number;
  alignSelf?: AlignSelf;
  /** The coloured box: its ground, corners, paddings and gap. */
  box: ViewStyle;
  /** Behind the content, in place of a plain colour. */
  background?: ReactNode;
  spacingStyle: SpacingStyle;
}

const FoundationText = getFoundationalComponent(Text);

/** The small box of a badge or a pill. Its frame may be stretched; the box stays as wide as its text. */
export function Tag({
  text,
  contentColor,
  textType,
  iconStart,
  iconEnd,
  iconSize,
  iconMargin,
  alignSelf,
  box,
  background,
  spacingStyle,
  testID,
}: TagProps) {
  const renderIcon = (icon: IconSource | undefined) =>
    icon && (
      <View style={{ margin: iconMargin }}>
        <IconSlot icon={icon} color={contentColor} size={iconSize} />
      </View>
    );
  return (
    <View
      testID={testID}
      style={[styles.row, alignSelf && { alignSelf: ALIGN_SELF_MAP[alignSelf] }, spacingStyle]}
    >
      <View style={[styles.row, styles.box, box]}>
        {background}
        {renderIcon(iconStart)}
        <FoundationText type={textType} color={contentColor} numberOfLines={1} flexShrink={1}>
          {text}
        </FoundationText>
        {renderIcon(iconEnd)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flexShrink: 1, overflow: 'hidden' },
});
