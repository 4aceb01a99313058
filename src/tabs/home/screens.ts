/*
 * Maps names to Home's three screen components; a key may differ from its component's name, as
 * SimpleFilteredAssetList does.
 */
import { FilteredAssetListScreen } from './explore/FilteredAssetListScreen';
import { StarterGuideSheet } from './ftue/StarterGuideCarousel';
import { HomeScreen } from './HomeScreen';

export const screens = {
  Home: HomeScreen,
  SimpleFilteredAssetList: FilteredAssetListScreen,
  StarterGuideSheet,
};
