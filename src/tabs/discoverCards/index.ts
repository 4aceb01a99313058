export { useAirdropStatusDetails, useAirdropTaskData } from './airdrop/useAirdropTaskData';
export { DiscoverabilityCardWithSnooze } from './card/DiscoverabilityCard';
export { getDiscoverabilityCardTitle, useDiscoverabilityCardTracking } from './card/tracking';
export { useSnoozeDiscoverCard } from './card/useSnoozeDiscoverCard';
export { DiscoverCardsSection } from './DiscoverCardsSection';
export { ProductEntryPoints } from './entryPoints/ProductEntryPoints';
export { useBorrowDiscoveryVisibility } from './entryPoints/useBorrowDiscoveryVisibility';
