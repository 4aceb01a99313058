export { DexTokenIcon } from './DexTokenIcon';
export { DexTokenRow } from './DexTokenRow';
export { useTokenQuantityFormatter } from './useTokenQuantityFormatter';
