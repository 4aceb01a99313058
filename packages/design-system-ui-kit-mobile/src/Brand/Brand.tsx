import {
  type SizeName,
  type SpacingProps,
  useCoreColors,
  useIsDarkTheme,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { Image, type ImageSourcePropType } from 'react-native';
import { type BrandName, brandLogos } from './brandLogos';

const HEIGHTS: Record<SizeName, number> = {
  xxs: 16,
  xs: 20,
  sm: 24,
  md: 32,
  lg: 48,
  xl: 56,
  xxl: 64,
  '3xl': 72,
};

export interface LogoProps extends SpacingProps {
  source: ImageSourcePropType;
  size?: SizeName;
  /** Width divided by height. */
  aspectRatio?: number;
  accessibilityLabel?: string;
}

/** A picture drawn in one colour. */
export function Logo(props: LogoProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { source, size = 'sm', aspectRatio = 16 / 9, accessibilityLabel } = restProps;
  const height = HEIGHTS[size];
  const { purple, white } = useCoreColors();
  const tintColor = useIsDarkTheme() ? white.pure : purple[500];
  return (
    <Image
      accessibilityLabel={accessibilityLabel}
      source={source}
      resizeMethod="scale"
      resizeMode="contain"
      // The width follows by itself on phones only: a browser's column would stretch the picture.
      style={[{ height, width: height * aspectRatio }, spacingStyle, { tintColor, aspectRatio }]}
    />
  );
}

export interface BrandProps extends Omit<LogoProps, 'source' | 'aspectRatio'> {
  name?: BrandName;
}

/** The logo of one of the maker's product lines. */
export function Brand({ name = 'vorlan', ...props }: BrandProps) {
  const { label, source, aspectRatio } = brandLogos[name];
  return <Logo accessibilityLabel={label} {...props} source={source} aspectRatio={aspectRatio} />;
}
