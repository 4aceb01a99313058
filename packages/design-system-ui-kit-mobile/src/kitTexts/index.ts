export type { KitTextKey } from './languages';
export { useKitText } from './useKitText';
