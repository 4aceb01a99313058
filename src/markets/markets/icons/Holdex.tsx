/*
 * Draws the Holdex mark in two forms: a logo in the brand colour, and a badge that is either a
 * label with text or a small disc on the corner of an asset's icon.
 */
import {
  createComponentWithFoundation,
  getFoundationalComponent,
  type SizeName,
  useTextColor,
} from '@frontend/design-system-core';
import { HoldexFilled } from '@frontend/design-system-icons';
import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';

const LOGO_SIZES: Record<SizeName, number> = {
  xxs: 12,
  xs: 14,
  sm: 20,
  md: 24,
  lg: 32,
  xl: 40,
  xxl: 52,
  '3xl': 64,
};

/**
 * The foundational form takes its size in points and its colour as a value, where the logo takes a
 * size name.
 */
const Mark = getFoundationalComponent(HoldexFilled);

const FoundationHoldexLogo = ({ size }: { size: number }) => (
  <Mark color={useTextColor({ tone: 'brand' })} size={size} />
);

/**
 * The first component translates a size name, so `md` becomes 24; the second takes the number as
 * it is.
 */
export const HoldexLogo = createComponentWithFoundation(
  ({ size = 'md' }: { size?: SizeName }) => <FoundationHoldexLogo size={LOGO_SIZES[size]} />,
  FoundationHoldexLogo,
);

type HoldexBadgeProps =
  | { variant: 'withText'; size?: BadgeProps['size'] }
  | { variant: 'onAssetIcon' /** In layout points. */; size: number };

/** Tells a tokenized stock from the share that it tracks. */
export function HoldexBadge(props: HoldexBadgeProps) {
  if (props.variant === 'withText') {
    return (
      <Badge emphasis="low" iconLeft={HoldexFilled} size={props.size} text="Holdex" tone="brand" />
    );
  }
  return (
    <View style={styles.onIcon} testID="HoldexMark">
      <Mark color="#FFFFFF" size={props.size} />
    </View>
  );
}

/**
 * The disc grows with its mark: 9 points and 2.5 of padding on either side make 14. It hangs 2
 * points over the corner, and `end` follows the reading direction.
 */
const styles = StyleSheet.create({
  onIcon: {
    position: 'absolute',
    end: -2,
    bottom: -2,
    padding: 2.5,
    borderRadius: 99,
    backgroundColor: '#16161D',
  },
});
