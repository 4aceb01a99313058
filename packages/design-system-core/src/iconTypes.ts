import type { SharedValue } from 'react-native-reanimated';
import type { ComponentWithFoundation } from './foundation';
import type { SizeName, ToneKey } from './tokens';
import type { SpacingProps } from './useSpacingStyle';

export interface IconProps extends SpacingProps {
  tone?: ToneKey;
  size?: SizeName;
  disabled?: boolean;
}

export interface FoundationIconProps extends SpacingProps {
  /** A colour, or an animated value of one that tints the icon without a render. */
  color: string | SharedValue<string>;
  /** In layout points. */
  size: number;
}

/** What the icon set's components are, and what a component's `icon` property takes. */
export type IconComponent = ComponentWithFoundation<IconProps, FoundationIconProps>;
