import { FeatureStack } from '../../../base/router/FeatureStack';

export const DexTrade = () => <FeatureStack initialRouteName="DexTradeDefine" name="DexTrade" />;
