import {
  createComponentWithFoundation,
  ICON_SIZE,
  type IconProps,
  readColor,
  type SpacingProps,
  useSpacingStyle,
  useTheme,
} from '@frontend/design-system-core';
import { type FunctionComponent, memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { AnimatedIcon, Icon } from './Icon';
import type { IconGenerator } from './iconGenerator';
import { getPictureName } from './pictureRegistry';

interface IconConfiguration {
  iconGenerator: IconGenerator;
  name: string;
}

export interface FoundationIconProps extends SpacingProps {
  /** A colour, or an animated value of one that tints the icon without a render. */
  color: string | SharedValue<string>;
  /** In layout points. */
  size: number;
}

interface SetIcon extends FunctionComponent<IconProps> {
  foundation: FunctionComponent<FoundationIconProps>;
}

type WithIcon<Props> = Props & { icon: IconConfiguration };

const DISABLED_OPACITY = 0.4;

const ThemedIcon = memo(function ThemedIcon({
  icon,
  tone = 'primary',
  size = 'md',
  disabled,
  ...spacing
}: WithIcon<IconProps>) {
  const theme = useTheme();
  const { spacingStyle } = useSpacingStyle(spacing);
  return (
    <Icon
      name={getPictureName(icon.name, theme)}
      color={readColor('TYPE&ICONS', theme, tone)}
      size={ICON_SIZE[size]}
      opacity={disabled ? DISABLED_OPACITY : undefined}
      style={spacingStyle}
    />
  );
});

const FoundationIcon = memo(function FoundationIcon({
  icon,
  color,
  size,
  ...spacing
}: WithIcon<FoundationIconProps>) {
  const theme = useTheme();
  const { spacingStyle } = useSpacingStyle(spacing);
  const picture = { name: getPictureName(icon.name, theme), size, style: spacingStyle };
  return typeof color === 'string' ? (
    <Icon {...picture} color={color} />
  ) : (
    <AnimatedIcon {...picture} color={color} />
  );
});

export const createIcon = (icon: IconConfiguration, props: IconProps) => (
  <ThemedIcon {...props} icon={icon} />
);

export const createFoundationIcon = (icon: IconConfiguration, props: FoundationIconProps) => (
  <FoundationIcon {...props} icon={icon} />
);

/** Makes the icon called `name`, drawn from the picture of that name in the picture registry. */
export function createIconComponent(iconGenerator: IconGenerator, name: string): SetIcon {
  const icon = { iconGenerator, name };
  // Known to be functions, they also fit where an icon is only ever given plain colours.
  return createComponentWithFoundation(
    (props: IconProps) => createIcon(icon, props),
    (props: FoundationIconProps) => createFoundationIcon(icon, props),
  ) as SetIcon;
}
