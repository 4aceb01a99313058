/*
 * Puts an icon in a `Circle`, which decides the icon's colour and size.
 */
import { IconSlot, type IconSource } from '../primitives';
import { Circle, type CircleProps } from './Circle';

export interface CircleIconProps extends CircleProps {
  icon: IconSource;
}

export const CircleIcon = ({ icon, ...props }: CircleIconProps) => (
  <Circle {...props} renderContent={(look) => <IconSlot icon={icon} {...look} />} />
);
