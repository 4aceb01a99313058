export { spacingToStyle } from './useSpacingStyle';

type ProductFlavour = 'consumer' | 'pro' | 'pay' | 'tovik' | 'ascendo';

// Inlined into the bundle: tables built while modules load may depend on it.
const flavour: ProductFlavour =
  (process.env.EXPO_PUBLIC_PRODUCT_FLAVOUR as ProductFlavour | undefined) ?? 'consumer';

export const isConsumer = flavour === 'consumer';
export const isPro = flavour === 'pro';
export const isPay = flavour === 'pay';
export const isTovik = flavour === 'tovik';
export const isAscendo = flavour === 'ascendo';
