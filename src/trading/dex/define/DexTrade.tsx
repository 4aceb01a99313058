/*
 * Opens the on-chain trade stack at the screen where the amount is set.
 */
import { FeatureStack } from '../../../base/router';

export const DexTrade = () => <FeatureStack initialRouteName="DexTradeDefine" name="DexTrade" />;
