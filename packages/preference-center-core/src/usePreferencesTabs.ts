/*
 * Splits preferences into tabs by channel and keeps track of the chosen tab.
 */
import { useState } from 'react';
import { groupPreferencesByType } from './grouping';
import type { CommunicationPreference, PreferenceChannelType } from './preferences';

/**
 * The order of the tabs, whatever order the preferences come in.
 */
const CHANNELS: readonly PreferenceChannelType[] = ['mobile_push', 'email', 'web_push'];

/** One tab for each channel that has preferences, and those of the chosen one. */
export function usePreferencesTabs(preferences: readonly CommunicationPreference[] | undefined) {
  const [chosen, selectTab] = useState<PreferenceChannelType>();
  const byChannel = groupPreferencesByType({ preferences });
  const tabs = CHANNELS.filter((channel) => byChannel.has(channel));
  // A chosen channel that has no preferences gives way to the first tab. The choice itself is
  // kept, so it applies again once that channel returns. Without any tabs this is undefined.
  const selectedTab = chosen && tabs.includes(chosen) ? chosen : tabs[0];
  return {
    tabs,
    selectedTab,
    selectTab,
    preferences: selectedTab ? (byChannel.get(selectedTab) ?? []) : [],
  };
}
