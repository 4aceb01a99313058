export {
  hasSubscribedBeforeDeadline,
  useAirdropTradeStartDate,
  useDeadlineCheck,
} from './deadlines';
export {
  type ExploreCmsSection,
  type FeaturedSize,
  readAssets,
  readItems,
  type SpotlightCmsItem,
} from './model';
export { useConsumerContent } from './useConsumerContent';
export { useRefetchOnFocus, useRefetchWhenStale } from './useRefetchOnFocus';
export { useUserRules } from './useUserRules';
