import {
  Foundation,
  isPro,
  readPoints,
  type SpacingProps,
  type SpacingStep,
  useSpacingStyle,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContainerPadding } from '../Container';
import type { GroupPosition } from '../primitives';
import { useOutlineColor } from '../Screen/useOutlineColor';
import { Skeleton } from '../Skeleton';
import { Touchable, type TouchableProps } from '../Touchable';
import { CardBlur } from './CardBlur';
import { type CardVariant, useBorderStyle, useCardStyle } from './useCardStyle';

export interface CardProps
  extends SpacingProps,
    Pick<
      TouchableProps,
      | 'accessibilityHint'
      | 'accessibilityLabel'
      | 'accessibilityRole'
      | 'accessibilityState'
      | 'accessible'
      | 'onPress'
      | 'testID'
    > {
  variant?: CardVariant;
  paddingSize?: ContainerPadding;
  /** The chosen one among several cards. */
  selected?: boolean;
  disabled?: boolean;
  /** A placeholder of the card's shape; children only give it their size. */
  skeleton?: boolean;
  /** Fills its row, or shares it with its neighbours. */
  fullWidth?: boolean;
  fullHeight?: boolean;
  /** The place in a column of joined cards; `Group` sets it. */
  groupPosition?: GroupPosition;
  /** The place in a row of joined cards; `Group.Horizontal` sets it. */
  horizontalGroupPosition?: GroupPosition;
  /** Between the children. */
  gap?: SpacingStep;
  proHasBlurBackground?: boolean;
  children?: ReactNode;
}

/** A rounded surface that holds what belongs together, and can be pressed or chosen as a whole. */
export function Card(props: CardProps) {
  // A card that fills its row would stick out by its margins, so its frame takes them as padding.
  const { spacingStyle, restProps } = useSpacingStyle(
    props,
    undefined,
    props.fullWidth ? 'padding' : 'margin',
  );
  const {
    variant = 'default',
    paddingSize = 'md',
    selected,
    disabled = false,
    skeleton = false,
    fullWidth = false,
    fullHeight = false,
    groupPosition,
    horizontalGroupPosition,
    gap = 0,
    proHasBlurBackground = false,
    onPress,
    children,
    ...viewProps
  } = restProps;
  const { borderColor, hoverColor, selectedColor, ...look } = useCardStyle({ variant });
  const outlineColor = useOutlineColor();
  const corners = useBorderStyle(groupPosition, horizontalGroupPosition);
  const hasBlur = isPro && proHasBlurBackground;
  const backgroundColor = selected ? selectedColor : look.backgroundColor;
  const box = [
    styles.card,
    corners,
    { gap: Foundation.spacing[gap], padding: readPoints('container', 'spacing', paddingSize) },
    (fullHeight || fullWidth) && styles.grow,
    !fullWidth && spacingStyle,
  ];

  const content = (
    <>
      {hasBlur && <CardBlur borderStyle={corners} />}
      {children}
      {(selected || variant !== 'on-container') && (
        <View
          pointerEvents="none"
          style={[
            StyleSheet.absoluteFill,
            corners,
            selected
              ? { borderColor, borderWidth: 2 }
              : { borderColor: outlineColor, borderWidth: 1 },
          ]}
        />
      )}
    </>
  );
  const surface = [...box, !hasBlur && { backgroundColor }, disabled && styles.disabled];

  let card = (
    <View {...viewProps} style={surface}>
      {content}
    </View>
  );
  if (skeleton) {
    card = (
      <Skeleton testID={viewProps.testID} style={box}>
        <View style={styles.hidden}>{children}</View>
      </Skeleton>
    );
  } else if (onPress) {
    card = (
      <Touchable
        accessibilityRole={selected === undefined ? 'button' : 'radio'}
        accessibilityState={{ checked: selected }}
        {...viewProps}
        activeBackgroundColor={hoverColor}
        disabled={disabled}
        onPress={onPress}
        style={surface}
      >
        {content}
      </Touchable>
    );
  }
  return fullWidth ? <View style={[styles.fullWidth, spacingStyle]}>{card}</View> : card;
}

const styles = StyleSheet.create({
  card: { borderCurve: 'continuous' },
  disabled: { opacity: 0.4 },
  fullWidth: { width: '100%', flexShrink: 1 },
  grow: { flexGrow: 1 },
  hidden: { opacity: 0, minHeight: 24 },
});
