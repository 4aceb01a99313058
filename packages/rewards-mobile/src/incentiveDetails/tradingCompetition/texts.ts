/*
 * Registers the English wording of the trading competition under flat keys and exports the hook
 * and the component bound to it. A component takes t from useTranslation, calls it with a full key
 * and passes values for the names in double braces, as sections.tsx does with date, assets, amount
 * and asset. Some keys are written out where they are used, while others are put together there
 * from a fixed start and a changing part, so a search for the whole key can come up empty. A
 * renamed key therefore has to be followed up in the code that builds it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys finished at run time come in sets that must stay complete: infos.ended and infos.ends,
 * activity.prize and activity.prizeGranted, and under howItWorks a title and a body for join,
 * trade, climb and prize. Names in double braces must match what the caller passes: with assets
 * set to "BTC, ETH", the trade title reads "Trade BTC, ETH". Link tags must stay in pairs around
 * the words they wrap. The keys can't simply be turned into nested objects, since
 * notification.pendingPayout is a text itself and also the start of
 * notification.pendingPayout.unknown.
 */
export const { Trans, useTranslation } = defineTexts({
  'rewardsHub.tradingCompetitionDetails.activity.minimumVolume': 'Needed to win',
  'rewardsHub.tradingCompetitionDetails.activity.prize': 'Estimated prize',
  'rewardsHub.tradingCompetitionDetails.activity.prizeGranted': 'Your prize',
  'rewardsHub.tradingCompetitionDetails.activity.rank': 'Your rank',
  'rewardsHub.tradingCompetitionDetails.activity.title': 'Your activity',
  'rewardsHub.tradingCompetitionDetails.activity.volume': 'Your volume',
  'rewardsHub.tradingCompetitionDetails.activity.volumeWarning':
    'Trade {{amount}} {{asset}} in all to win a prize.',
  'rewardsHub.tradingCompetitionDetails.footer.enrollButton': 'Join the competition',
  'rewardsHub.tradingCompetitionDetails.footer.terms': '<link>Terms and conditions</link>',
  'rewardsHub.tradingCompetitionDetails.footer.termsFull':
    'By joining, you accept the <link>terms and conditions</link>.',
  'rewardsHub.tradingCompetitionDetails.footer.tradeButton': 'Trade {{asset}}',
  'rewardsHub.tradingCompetitionDetails.footer.tradeButtonGeneric': 'Trade',
  'rewardsHub.tradingCompetitionDetails.howItWorks.climb.body':
    'Your rank follows your volume, and moves with every trade of yours and of the others.',
  'rewardsHub.tradingCompetitionDetails.howItWorks.climb.title': 'Climb the leaderboard',
  'rewardsHub.tradingCompetitionDetails.howItWorks.join.body':
    'It costs nothing. Trades count from then on.',
  'rewardsHub.tradingCompetitionDetails.howItWorks.join.title': 'Join',
  'rewardsHub.tradingCompetitionDetails.howItWorks.prize.body':
    'We check all trades after the end, then add the prize to your balance.',
  'rewardsHub.tradingCompetitionDetails.howItWorks.prize.title': 'Get your prize',
  'rewardsHub.tradingCompetitionDetails.howItWorks.title': 'How it works',
  'rewardsHub.tradingCompetitionDetails.howItWorks.trade.body':
    'Buying, selling and converting count alike.',
  'rewardsHub.tradingCompetitionDetails.howItWorks.trade.title': 'Trade {{assets}}',
  'rewardsHub.tradingCompetitionDetails.infos.ended': 'Ended {{date}}',
  'rewardsHub.tradingCompetitionDetails.infos.ends': 'Ends {{date}}',
  'rewardsHub.tradingCompetitionDetails.leaderboard.anonymous': 'Anonymous',
  'rewardsHub.tradingCompetitionDetails.leaderboard.columnName': 'Name',
  'rewardsHub.tradingCompetitionDetails.leaderboard.columnRanking': 'Rank',
  'rewardsHub.tradingCompetitionDetails.leaderboard.columnVolume': 'Volume',
  'rewardsHub.tradingCompetitionDetails.leaderboard.empty': 'Nobody has traded yet. Be the first!',
  'rewardsHub.tradingCompetitionDetails.leaderboard.title': 'Leaderboard',
  'rewardsHub.tradingCompetitionDetails.leaderboard.you': 'You',
  'rewardsHub.tradingCompetitionDetails.notification.completed':
    'Well played! Your prize is in your balance.',
  'rewardsHub.tradingCompetitionDetails.notification.expired':
    'This competition is over. Better luck in the next one!',
  'rewardsHub.tradingCompetitionDetails.notification.ineligible':
    'You can’t win a prize, because of unusual activity on your account.',
  'rewardsHub.tradingCompetitionDetails.notification.pendingPayout':
    'You’ve won {{reward}}! We’ll add it to your balance soon.',
  'rewardsHub.tradingCompetitionDetails.notification.pendingPayout.unknown':
    'You’ve won a prize! We’ll add it to your balance soon.',
  'rewardsHub.tradingCompetitionDetails.prizePool.title': 'Prize pool',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.columnIndividualReward': 'Each wins',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.columnPrizePool': 'Prize pool',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.columnRanking': 'Rank',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.description':
    'Those with the highest volume in the end share the prize pool.',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.remainingDescription':
    'All others who have traded enough share {{amount}} {{asset}}.',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.remainingRank': 'Others',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.remainingReward': 'Shared',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.sectionTitle': 'Prizes by rank',
  'rewardsHub.tradingCompetitionDetails.rewardsDetails.title': 'Prizes',
  'rewardsHub.tradingCompetitionDetails.screenTitle': 'Competition',
});
