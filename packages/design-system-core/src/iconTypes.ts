import type { ComponentWithFoundation } from './foundation';
import type { SizeName, ToneKey } from './tokens';
import type { SpacingProps } from './useSpacingStyle';

export interface IconProps extends SpacingProps {
  tone?: ToneKey;
  size?: SizeName;
  disabled?: boolean;
}

export interface FoundationIconProps extends SpacingProps {
  color: string;
  /** In layout points. */
  size: number;
}

/** What the icon set's components are, and what a component's `icon` property takes. */
export type IconComponent = ComponentWithFoundation<IconProps, FoundationIconProps>;
