/*
 * Mounts the DexTrade stack, which begins at the DexTradeDefine screen.
 */
import { FeatureStack } from '../../router/FeatureStack';

export const DexTrade = () => <FeatureStack initialRouteName="DexTradeDefine" name="DexTrade" />;
