import { isHybridStrategy } from '@frontend/earn-sdk';
import { useEarnFlow } from '../EarnFlowContext';
import { HybridReview } from './HybridReview';
import { OrdinaryReview } from './OrdinaryReview';

/** What a vault holds moves through the customer's wallet, and everything else at once. */
export const EarnReviewScreen = () =>
  isHybridStrategy(useEarnFlow().strategy) ? <HybridReview /> : <OrdinaryReview />;
