export * from './LeaderboardInfoCard';
export * from './LeaderboardRankMedal';
export * from './LeaderboardTable';
export * from './LoyaltyLeaderboardPlaceholder';
export * from './LoyaltyLeaderboardScreen';
export * from './useLoyaltyLeaderboard';
