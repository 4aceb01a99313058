export { appSupportService } from './appSupportService';
export { RestrictedAccountLockedBanner } from './restricted/RestrictedAccountLockedBanner';
export { useRestrictedAccountActive } from './restricted/useRestrictedAccountActive';
export { TieredSupportButton } from './TieredSupportButton';
export { UnreadMessages } from './UnreadMessages';
