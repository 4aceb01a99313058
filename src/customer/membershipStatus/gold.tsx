/*
 * Draws the membership in one flat gold, as text and as a hexagon icon with a white plus.
 */
import { getFoundationalComponent, ICON_SIZE, type SizeName } from '@frontend/design-system-core';
import { type FoundationTextProps, Text } from '@frontend/design-system-ui-kit-mobile';
import Svg, { Path } from 'react-native-svg';

const MEMBERSHIP_GOLD = '#D3A955';
const CANVAS = 44;

const BaseText = getFoundationalComponent(Text);

/**
 * The colour comes after the spread, so a caller's own colour can't replace it.
 */
export const GoldenText = (props: FoundationTextProps) => (
  <BaseText {...props} color={MEMBERSHIP_GOLD} />
);

export function VorlanPlusSvgIcon({ size = 'xl' }: { size?: SizeName | 'custom' }) {
  // 'custom' draws at the canvas's own 44; for other sizes the viewBox scales the paths.
  const side = size === 'custom' ? CANVAS : ICON_SIZE[size];
  return (
    <Svg height={side} viewBox={`0 0 ${CANVAS} ${CANVAS}`} width={side}>
      <Path
        d="M22.001 0L41.0544 11.0005V33.0015L22.001 44.002L2.94757 33.0015V11.0005Z"
        fill={MEMBERSHIP_GOLD}
      />
      <Path d="M19.0672 11.734H24.9339V32.2673H19.0672Z" fill="white" />
      <Path d="M11.7339 19.0673H32.2672V24.934H11.7339Z" fill="white" />
    </Svg>
  );
}
