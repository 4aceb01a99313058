export * from './CardPicture';
export type { CardStatusProps } from './CardStatus';
export * from './DraftBadge';
export * from './RewardsHubCardMedium';
export * from './RewardsHubCardSmall';
export * from './RewardsHubCarouselCard';
