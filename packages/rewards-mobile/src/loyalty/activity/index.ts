export { LoyaltyActivityScreen } from './LoyaltyActivityScreen';
export {
  LoyaltyPointsEmpty,
  LoyaltyPointsHistory,
  LoyaltyPointsHistorySkeleton,
} from './LoyaltyPointsHistory';
export { LoyaltySeasonCard } from './LoyaltySeasonCard';
