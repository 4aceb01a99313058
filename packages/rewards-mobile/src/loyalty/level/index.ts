export * from './LevelsInfoCard';
export * from './LevelsList';
export * from './LoyaltyLevelScreen';
export * from './UnlockVipBanner';
