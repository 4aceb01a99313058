/*
 * Lays out a list row from an icon, the given blocks and trailing marks, and makes it touchable
 * only when it has a handler for a press or a long press. A pressable row wraps the content in
 * `ListItemPressHandler`, and the content gives up as much padding as the handler insets its
 * background, so both kinds of row line up. The dimming and the label's id reach the parts through
 * `RowContext`, so a part must be rendered inside a row to receive them.
 */
import {
  Foundation,
  type SpacingProps,
  type SpacingStep,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { CheckSmall, ChevronForwardSmall } from '@frontend/design-system-icons';
import { type ReactNode, use, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Badge, type BadgeProps } from '../Badge';
import { MIN_TOUCH_TARGET } from '../primitives';
import { Switch, type SwitchProps } from '../Switch';
import type { TouchableProps } from '../Touchable';
import { Left, Right } from './blocks';
import { PRESS_ANIMATION_INSET } from './constants';
import { AssetIcon, AssetPairIcon, CircleIcon } from './icons';
import { type ListItemPadding, ListItemPressHandler } from './ListItemPressHandler';
import { LeftPrimaryLabel, RightPrimaryLabel, RowContext, SecondaryLabel } from './labels';

/**
 * These go together to whichever element stands for the row: the press handler, or the content
 * view when nothing can be pressed.
 */
type PressProps = Pick<
  TouchableProps,
  | 'accessibilityHint'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessibilityState'
  | 'accessible'
  | 'onLongPress'
  | 'onPress'
  | 'testID'
>;

export interface ListItemProps
  extends PressProps,
    Pick<SpacingProps, 'spacingBottom' | 'spacingVertical'> {
  /** Between the row's edges and its content. */
  spacingHorizontal?: SpacingStep;
  /** As a rule `ListItem.Left` and then `ListItem.Right`. */
  children?: ReactNode;
  icon?: ReactNode;
  verticalPaddingSize?: ListItemPadding;
  /** "start" suits labels of several lines. */
  align?: 'start' | 'center';
  disabled?: boolean;
  /** Marks the chosen row of a single-choice list. */
  selected?: boolean;
  /** Shows that a press leads to another screen. */
  showNavigationHint?: boolean;
  /**
   * Lets the pressed background reach past the row's sides even where the row has horizontal
   * padding.
   */
  variant?: 'on-background';
}

/**
 * The `Record` type demands an entry for every padding name, so a new name cannot be left without
 * a value.
 */
const VERTICAL_PADDINGS: Record<ListItemPadding, number> = {
  none: 0,
  sm: Foundation.spacing[2],
  md: Foundation.spacing[3],
  lg: Foundation.spacing[4],
  xl: Foundation.spacing[5],
};

const INSET = Foundation.spacing[PRESS_ANIMATION_INSET];

function Row({
  children,
  icon,
  verticalPaddingSize = 'lg',
  spacingHorizontal = 0,
  spacingVertical,
  spacingBottom,
  align = 'center',
  disabled = false,
  selected,
  showNavigationHint = false,
  variant,
  ...pressProps
}: ListItemProps) {
  const { spacingStyle } = useSpacingStyle({ spacingVertical, spacingBottom });
  const labelId = useId();
  // `disabled` plays no part here: a disabled row keeps its touchable and insets, so switching it
  // on or off doesn't move the content.
  const isPressable = Boolean(pressProps.onPress || pressProps.onLongPress);
  // A row without room at its sides has to show its pressed background beyond them.
  const bleeds = variant === 'on-background' || spacingHorizontal === 0;
  // Only a background that stays within the sides takes up padding. A bleeding one cancels its own
  // margin, so the content keeps all of its padding.
  const horizontalInset = isPressable && !bleeds ? INSET : 0;
  // With 'none' there is no padding to take from; 0 less the inset would be negative. The handler
  // drops its vertical inset in the same case.
  const verticalInset = isPressable && verticalPaddingSize !== 'none' ? INSET : 0;

  // Without a touchable, this view carries the accessibility props and test id. In a pressable row
  // they go to the handler alone, so they don't appear twice.
  const content = (
    <View
      {...(!isPressable && pressProps)}
      style={[
        styles.row,
        isPressable && styles.touchTarget,
        {
          alignItems: align === 'start' ? 'flex-start' : 'center',
          paddingHorizontal: Foundation.spacing[spacingHorizontal] - horizontalInset,
          paddingVertical: VERTICAL_PADDINGS[verticalPaddingSize] - verticalInset,
        },
      ]}
    >
      {icon}
      <RowContext value={{ hasDimmedLabels: disabled, labelId }}>{children}</RowContext>
      {selected && <CheckSmall size="sm" tone="brand" />}
      {showNavigationHint && <ChevronForwardSmall disabled={disabled} size="sm" tone="dimmed" />}
    </View>
  );
  // `selected={false}` still makes a radio button, an unchecked one; only leaving `selected` out
  // keeps an ordinary row. The choice props follow `pressProps` and so replace a role or state
  // given by the caller.
  const row = isPressable ? (
    <ListItemPressHandler
      {...pressProps}
      {...(selected !== undefined && choiceProps(selected))}
      disabled={disabled}
      variant={bleeds ? 'on-background' : undefined}
      verticalPaddingSize={verticalPaddingSize}
    >
      {content}
    </ListItemPressHandler>
  ) : (
    content
  );
  // A step of 0 counts as no margin and spares the row a wrapper.
  const hasMargins = spacingVertical || spacingBottom;
  return hasMargins ? <View style={spacingStyle}>{row}</View> : row;
}

const choiceProps = (checked: boolean): Partial<TouchableProps> => ({
  accessibilityRole: 'radio',
  accessibilityState: { checked },
});

/** Browsers name it by the row's label, but iOS knows no names by reference. */
type RowSwitchProps = Pick<SwitchProps, 'onChange' | 'selected' | 'skeleton'> &
  ({ accessibilityLabel: string } | { skeleton: true });

/**
 * Refers to the id that `LeftPrimaryLabel` puts on its text, so the row needs that label for the
 * reference to find a name.
 */
const RowSwitch = (props: RowSwitchProps) => (
  <Switch {...props} {...{ 'aria-labelledby': use(RowContext).labelId }} size="lg" />
);

const RightBadge = (props: Pick<BadgeProps, 'text' | 'tone'>) => <Badge {...props} size="sm" />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Foundation.spacing[4] },
  touchTarget: { minHeight: MIN_TOUCH_TARGET },
});

/** The row of nearly every list: compose it of the parts, which know their own look. */
export const ListItem = Object.assign(Row, {
  Left,
  Right,
  LeftPrimaryLabel,
  SecondaryLabel,
  RightPrimaryLabel,
  CircleIcon,
  AssetIcon,
  AssetPairIcon,
  Switch: RowSwitch,
  RightBadge,
});
