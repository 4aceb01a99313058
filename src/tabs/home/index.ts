export { toRowContent } from './explore/exploreItems';
export type { SectionListParams } from './explore/filterList';
export { MarketRow } from './explore/rows/MarketRow';
export { useExploreRows } from './explore/useExploreRows';
export type { FtueBannerType } from './startup/ftueBanner';
export { useGracePeriodSheetStartupTrigger } from './startup/useGracePeriodSheetStartupTrigger';
export { useShouldShowTabBarCTAButtons } from './tabBarCta';
export { useHandleAttPrompt } from './useHandleAttPrompt';
export { WelcomeScreen } from './WelcomeScreen';
