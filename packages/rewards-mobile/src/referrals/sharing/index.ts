export * from './useClickFeedback';
export * from './useCopyReferralLink';
export * from './useGenerateReferralLinkHandler';
export * from './useInviteFriends';
export * from './useInviteMessage';
