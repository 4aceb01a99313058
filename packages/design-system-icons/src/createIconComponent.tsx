/*
 * Turns a picture name into an icon component with two variants, one coloured by theme and tone,
 * the other by a colour the caller gives. The name is fixed when the component is made, but the
 * picture to draw is looked up at each render, because it can depend on the theme. Both variants
 * turn their remaining props into a spacing style and end in the same plain drawing, unless the
 * colour is animated.
 */
import {
  createComponentWithFoundation,
  type FoundationIconProps,
  ICON_SIZE,
  type IconComponent,
  type IconProps,
  readColor,
  useSpacingStyle,
  useTheme,
} from '@frontend/design-system-core';
import { memo } from 'react';
import { AnimatedIcon } from './AnimatedIcon';
import { Icon } from './Icon';
import type { IconGenerator } from './iconGenerator';
import type { Picture } from './picture';
import { addPicture, getPictureName } from './pictureRegistry';

interface IconConfiguration {
  iconGenerator: IconGenerator;
  name: string;
}

type WithIcon<Props> = Props & { icon: IconConfiguration };

const DISABLED_OPACITY = 0.4;

/**
 * Tone and size are keys here, looked up in the theme's colours and in the size table; a disabled
 * icon keeps its colour and is only faded.
 */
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

/**
 * Takes the colour and size as they are. Anything but a string counts as a shared value and goes
 * to the animated drawing.
 */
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

/**
 * The icon comes after the spread, so a prop of the same name cannot replace it.
 */
export const createIcon = (icon: IconConfiguration, props: IconProps) => (
  <ThemedIcon {...props} icon={icon} />
);

export const createFoundationIcon = (icon: IconConfiguration, props: FoundationIconProps) => (
  <FoundationIcon {...props} icon={icon} />
);

/**
 * Makes the icon called `name`, drawn from the picture of that name in the picture registry, where
 * this enters the given one.
 */
export function createIconComponent(
  iconGenerator: IconGenerator,
  name: string,
  picture?: Picture,
): IconComponent {
  if (picture) addPicture(name, picture);
  // Made once per icon and shared by both variants: memo compares it by identity, so a new object
  // at each render would defeat it.
  const icon = { iconGenerator, name };
  return createComponentWithFoundation(
    (props: IconProps) => createIcon(icon, props),
    (props: FoundationIconProps) => createFoundationIcon(icon, props),
  );
}
