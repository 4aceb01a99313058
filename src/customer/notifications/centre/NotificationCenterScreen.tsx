/*
 * Shows the notification centre with two tabs, message threads and price alerts, under one header.
 * The screen owns the active tab: it passes the tab down to the bar in the header, gets changes
 * back through `setTab` and swaps the content to match.
 */
import { Screen, SegmentedControl } from '@frontend/design-system-ui-kit-mobile';
import {
  InboxHeader,
  type InboxHeaderProps,
  NotificationThreadsProvider,
  ThreadListScreen,
} from '@frontend/notifications-threaded';
import { useState } from 'react';
import { ManageAlertsContent } from '../../../markets/priceAlerts';
import { useTranslation } from '../texts';
import { useInboxConfig } from './useInboxConfig';

/**
 * Both the `Tab` type and the segments come from this list, in this order. Each id also ends a
 * text key, as in NOTIFICATIONS.TABS.inbox.
 */
const TABS = ['inbox', 'alerts'] as const;
type Tab = (typeof TABS)[number];

interface TabBarProps extends InboxHeaderProps {
  activeTab: Tab;
  onTabChange: (tab: Tab) => void;
}

function NotificationCenterTabBar({ activeTab, onTabChange, ...header }: TabBarProps) {
  const { t } = useTranslation();
  return (
    <InboxHeader {...header}>
      <SegmentedControl
        emphasis="high"
        items={TABS.map((id) => ({ id, label: t(`NOTIFICATIONS.TABS.${id}`) }))}
        size="lg"
        spacingBottom={3}
        spacingHorizontal={5}
        value={activeTab}
        onChange={onTabChange}
      />
    </InboxHeader>
  );
}

export function NotificationCenterScreen() {
  const [tab, setTab] = useState<Tab>('inbox');
  // This screen draws the header itself, and takes the handlers for back and settings from the
  // same config.
  const config = useInboxConfig({ hideHeader: true });
  return (
    <NotificationThreadsProvider config={config}>
      <Screen
        header={
          <NotificationCenterTabBar
            activeTab={tab}
            onBack={config.navigation.onBackPress}
            onSettingsPress={config.navigation.onSettingsPress}
            onTabChange={setTab}
          />
        }
        spacingHorizontal={5}
        testID="NotificationCenterScreen"
      >
        {tab === 'inbox' ? <ThreadListScreen /> : <ManageAlertsContent />}
      </Screen>
    </NotificationThreadsProvider>
  );
}
