/*
 * Chooses the help article for a topic of Auto Earn, by the topic first and by country second.
 */
import { RewardTypes } from '@frontend/earn-sdk';
import {
  LEARN_MORE_ON_AUTO_EARN_CA_URL,
  LEARN_MORE_ON_AUTO_EARN_URL,
  LEARN_MORE_USDG_REWARDS,
} from '../../../markets/earnRates';

export type LearnMoreTopic = RewardTypes | 'disclaimer';

/** The help article about a topic, for those that have one. */
export function getLearnMoreArticle(
  topic: LearnMoreTopic,
  isCanadian: boolean,
): string | undefined {
  // Settled before the country is looked at: Canadians get this same article.
  if (topic === RewardTypes.BaseRewards) return LEARN_MORE_USDG_REWARDS;
  if (topic === RewardTypes.Defi) return undefined;
  return isCanadian ? LEARN_MORE_ON_AUTO_EARN_CA_URL : LEARN_MORE_ON_AUTO_EARN_URL;
}
