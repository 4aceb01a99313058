import { isPro } from './productFlavour';
import type { SizeName } from './tokens';

/** The sizes of icons, in layout points. */
export const ICON_SIZE: Record<SizeName, number> = {
  xxs: 12,
  xs: 14,
  sm: 20,
  md: isPro ? 28 : 24,
  lg: 32,
  xl: 40,
  xxl: 56,
  '3xl': 64,
};

export const useSize = (size: SizeName) => ({ sizeValue: ICON_SIZE[size] });
