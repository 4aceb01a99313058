export { appSupportService } from './appSupportService';
export {
  RestrictedAccountLockedBanner,
  useRestrictedAccountActive,
} from './restricted/RestrictedAccountLockedBanner';
export { TieredSupportButton } from './TieredSupportButton';
export { UnreadMessages } from './UnreadMessages';
