/*
 * Puts together a message box from a surface, an optional icon, texts, buttons, an addon and a
 * close button. Size and direction are turned into measures, and tone into colours, once at the
 * top; the parts then receive these, so they agree with each other. The two closing handlers are
 * reduced to one, which serves the close button and, on request, every other button as well.
 */
import {
  Foundation,
  ICON_SIZE,
  type SpacingProps,
  useSpacingStyle,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ButtonProps } from '../Button';
import { FirstLine, IconSlot, type IconSource } from '../primitives';
import { Skeleton } from '../Skeleton';
import { NotificationButtons } from './NotificationButtons';
import { NotificationCloseButton } from './NotificationCloseButton';
import { NotificationSurface, type NotificationSurfaceProps } from './NotificationSurface';
import { NotificationTexts, type NotificationTextsProps } from './NotificationTexts';
import { type NotificationTone, useNotificationColors } from './useNotificationColors';
import {
  type NotificationDirection,
  type NotificationSize,
  useNotificationStyles,
} from './useNotificationStyles';

export interface NotificationProps
  extends SpacingProps,
    NotificationTextsProps,
    NotificationSurfaceProps {
  tone?: NotificationTone;
  size?: NotificationSize;
  /** "stacked" puts the buttons under the text, "inline" beside it where there is room. */
  direction?: NotificationDirection;
  /**
   * While `skeleton` is set, a grey circle stands in its place; without an icon there is no circle
   * either.
   */
  icon?: IconSource;
  /**
   * Comes before the icon and is shown even while the skeleton is.
   */
  slotStart?: ReactNode;
  /**
   * Stands between the text area and the close button, at most 22% wide.
   */
  addon?: ReactNode;
  buttonPropsList?: readonly ButtonProps[];
  /** Either of the two shows the close button, which calls `onClose` when both are given. */
  onClose?: () => void;
  onDismiss?: () => void;
  /** Every button also closes the notification. */
  closeOnPress?: boolean;
}

/** A message in the page, coloured by what it means. */
export function Notification(props: NotificationProps) {
  // Takes the spacing props out, so that they reach the surface as a style. The caller's `style`
  // is applied after it and wins where both set the same property.
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    tone = 'neutral',
    size = 'md',
    direction = 'inline',
    title,
    text,
    renderTextWithLink,
    allowFontScaling,
    skeleton,
    icon,
    slotStart,
    addon,
    buttonPropsList = [],
    onClose,
    onDismiss,
    closeOnPress = false,
    style,
    ...surfaceProps
  } = restProps;
  const look = useNotificationStyles({ size, direction });
  const colors = useNotificationColors({ tone });
  // Exactly one handler is chosen: with both given, `onDismiss` is not called. With neither, there
  // is no close button, and `closeOnPress` adds nothing to a button's own work.
  const close = onClose ?? onDismiss;
  const isStacked = direction === 'stacked';
  // Also tells the surface that it holds controls, so that a pressable box does not hide them from
  // a screen reader by becoming a single element.
  const hasButtons = buttonPropsList.length > 0;
  // The icon and the close button are both aligned to the topmost line, whose type is the title's
  // if there is one and the text's otherwise.
  const firstLineType = title ? look.titleType : look.textType;
  // Sizes the icon and its skeleton alike, so nothing shifts when the icon replaces it. As a
  // corner radius, the full length makes the skeleton round.
  const iconLength = ICON_SIZE[look.iconSize];

  // Children are centred only for an inline message with buttons and no title; in the other cases
  // they start at the top. The props after the spread win over whatever the caller passed under
  // the same names.
  return (
    <NotificationSurface
      {...surfaceProps}
      boxStyle={{
        alignItems: isStacked || title || !hasButtons ? 'flex-start' : 'center',
        borderRadius: look.borderRadius,
        columnGap: look.gapHorizontal,
        paddingHorizontal: look.paddingHorizontal,
        paddingVertical: look.paddingVertical,
      }}
      colors={colors}
      hasControls={hasButtons || close !== undefined}
      style={[spacingStyle, style]}
    >
      {slotStart}
      {icon && (
        <FirstLine type={firstLineType}>
          {skeleton ? (
            <Skeleton style={{ width: iconLength, height: iconLength, borderRadius: iconLength }} />
          ) : (
            <IconSlot icon={icon} color={colors.titleColor} size={iconLength} />
          )}
        </FirstLine>
      )}
      <View style={isStacked ? styles.column : [styles.row, { columnGap: look.gapHorizontal }]}>
        <View style={[!isStacked && styles.textsInRow, { gap: look.gapVertical }]}>
          <NotificationTexts
            {...{ title, text, renderTextWithLink, allowFontScaling, skeleton }}
            look={{ ...look, ...colors }}
          />
        </View>
        {hasButtons && (
          <NotificationButtons
            {...{ buttonPropsList, look, size, tone }}
            onPressed={closeOnPress ? close : undefined}
          />
        )}
      </View>
      {addon && (
        <View style={[styles.addon, isStacked ? styles.growing : styles.shrinking]}>{addon}</View>
      )}
      {close && (
        <FirstLine type={firstLineType}>
          <NotificationCloseButton size={size} tone={tone} onPress={close} />
        </FirstLine>
      )}
    </NotificationSurface>
  );
}

/**
 * `column` and `row` both take `flex: 1`, so the text area gets the width that the icon, addon and
 * close button leave. The addon may grow when stacked but gives way when inline.
 */
const styles = StyleSheet.create({
  column: { flex: 1 },
  row: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: Foundation.spacing[3],
  },
  // Narrower than this, the text takes a line of its own and the buttons go below it.
  textsInRow: { flex: 1, minWidth: 168 },
  addon: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'flex-end',
    maxWidth: '22%',
  },
  growing: { flexGrow: 1 },
  shrinking: { flexShrink: 1 },
});
