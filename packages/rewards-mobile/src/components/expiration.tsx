/*
 * Shows how long something still runs, as a badge or as a pill. Both hand the end and a threshold
 * in days to `useExpirationText`, and render nothing when it gives no text.
 */
import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import { Badge, Text } from '@frontend/design-system-ui-kit-mobile';
import { useExpirationText } from '@frontend/rewards-core';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ExpirationBadgeProps {
  /** ISO 8601. */
  expiresAt: string | undefined;
  /** With so many days left, or more, nothing is said. */
  daysThreshold: number;
}

/** "3 days left"; nothing without an end, or after it. */
export const ExpirationBadge = memo(function ExpirationBadge(props: ExpirationBadgeProps) {
  const text = useExpirationText(props);
  if (!text) return null;
  return <Badge alignSelf="start" emphasis="low" size="sm" text={text} tone="neutral" />;
});

interface ExpirationPillProps extends Pick<ExpirationBadgeProps, 'expiresAt'> {
  /**
   * Passed on as `daysThreshold`, so with 3 the pill is hidden while three days or more are left.
   */
  days: number;
  style?: StyleProp<ViewStyle>;
}

/** The same, for pictures and coloured cards. */
export const ExpirationPill = memo(function ExpirationPill({
  expiresAt,
  days,
  style,
}: ExpirationPillProps) {
  // Both hooks run before the early return, since React needs the same hooks in the same order on
  // each render.
  const text = useExpirationText({ expiresAt, daysThreshold: days });
  const tone = useIsDarkTheme() ? 'primary' : 'inverted';
  if (!text) return null;
  return (
    <View style={[styles.pill, style]}>
      <Text tone={tone} type="caption1">
        {text}
      </Text>
    </View>
  );
});

/**
 * The caller's `style` comes after `pill` in the array, so it can override any of these values,
 * for instance to place the pill on a picture.
 */
const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: Foundation.spacing[3],
    paddingVertical: Foundation.spacing[2],
    borderTopWidth: 1,
    borderTopColor: Foundation.color.white['opacity-24'],
    borderRadius: Foundation.borderRadius[6],
    backgroundColor: Foundation.color.black['opacity-8'],
  },
});
