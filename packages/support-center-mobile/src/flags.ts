import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

export const flags = defineFlags({
  /** Offers the ways of contact that the account has been granted, not just the conversation. */
  dynamicContactChannelEnabled: { defaultValue: false, alias: 'happyShadowMonarch', demo: true },
  enableAllConversationsUI: { defaultValue: false, demo: true },
  zendeskVoipEnabled: { defaultValue: false, alias: 'zombieMeditation', demo: true },
  enableCallStatusWidget: { defaultValue: false, demo: true },
  enableVoiceCallerId: { defaultValue: false, demo: true },
  isRestrictedAccountUiEnabled: { defaultValue: false, demo: true },
  tierSupportEnabled: { defaultValue: false, demo: true },
  enableWaitingTimes: { defaultValue: false, demo: true },
  enableRmBookMeeting: { defaultValue: false, alias: 'sc-enable-rm-book-meeting', demo: true },
});

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
