/*
 * Turns a size and a direction into the measures and text types of a notification. The spacings
 * are looked up by names put together from both arguments, the radius by the size alone, and the
 * text types come from a fixed table.
 */
import { isConsumer, readPoints, type TextType } from '@frontend/design-system-core';

export type NotificationSize = 'sm' | 'md' | 'lg';
export type NotificationDirection = 'inline' | 'stacked';

interface TextTypes {
  titleType: TextType;
  textType: TextType;
  boldTextType: TextType;
  linkType: TextType;
}

const textTypes = (label: TextType, textType: TextType): TextTypes => ({
  titleType: label,
  textType,
  boldTextType: label,
  linkType: label,
});

/**
 * Built once, when the module loads. Only `md` depends on `isConsumer`, and only in its body text.
 */
const TEXT_TYPES: Record<NotificationSize, TextTypes> = {
  sm: textTypes('label3', 'body3'),
  md: textTypes('label2', isConsumer ? 'body3' : 'body2'),
  lg: textTypes('label1', 'body1'),
};

export function useNotificationStyles({
  size,
  direction,
}: {
  size: NotificationSize;
  direction: NotificationDirection;
}) {
  const isStacked = direction === 'stacked';
  // Part of each spacing's name: `inline` with `md` reads `non-stacked/horizontal-md`, `stacked`
  // reads `stacked/horizontal-md`. The vertical gap and the gap between buttons have no size in
  // theirs.
  const layout = isStacked ? 'stacked' : 'non-stacked';
  return {
    paddingHorizontal: readPoints('notification', 'spacing', `${layout}/horizontal-${size}`),
    paddingVertical: readPoints('notification', 'spacing', `${layout}/vertical-${size}`),
    gapHorizontal: readPoints('notification', 'spacing', `${layout}/gap-horizontal-${size}`),
    gapVertical: readPoints('notification', 'spacing', `${layout}/gap-vertical`),
    gapButtons: readPoints('notification', 'spacing', `${layout}/gap-buttons`),
    buttonSpacingTop: isStacked
      ? readPoints('notification', 'spacing', 'stacked/padding-top-buttons')
      : 0,
    borderRadius: readPoints('notification', 'shape', `${size}/radius`),
    iconSize: size,
    ...TEXT_TYPES[size],
  };
}
