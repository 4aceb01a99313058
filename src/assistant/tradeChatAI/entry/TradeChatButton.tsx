/*
 * Shows the button that opens the trade chat, with a spotlight that points to it until it is
 * dismissed. The outer component decides whether there is a chat to open, so the inner one, with
 * its timer and stored flag, is mounted only when there is.
 */
import { MessageAi } from '@frontend/design-system-icons';
import { IconButton, Spotlight } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import { useStoredValue } from '@frontend/storage';
import { useState } from 'react';
import { useOptionalRoute } from '../../../base/navigation';
import { spotlightDismissed } from '../store/storage';
import { useTranslation } from './texts';

/** A screen that was over this one has slid away by then. */
const SETTLE_MS = 600;

function ChatButton({ openChat }: { openChat: () => void }) {
  const { t } = useTranslation();
  const [isDismissed, setIsDismissed] = useStoredValue(spotlightDismissed);
  const [isSettled, setIsSettled] = useState(false);
  // The cleanup stops the timer, so a late tick can't settle a button that was left, and resets
  // the flag, so the next run waits the full 600 ms again.
  useVisibleEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), SETTLE_MS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, []);
  return (
    <Spotlight
      text={t('TRADE_CHAT_AI.ENTRY.SPOTLIGHT')}
      title={t('TRADE_CHAT_AI.ENTRY.SPOTLIGHT_TITLE')}
      visible={isSettled && !isDismissed}
      onDismiss={() => setIsDismissed(true)}
    >
      <IconButton
        accessibilityLabel={t('TRADE_CHAT_AI.ENTRY.LABEL')}
        emphasis="medium"
        icon={MessageAi}
        size="sm"
        tone="neutral"
        onPress={() => {
          // Opening the chat counts as having seen the spotlight, so it won't come up again on
          // return.
          setIsDismissed(true);
          openChat();
        }}
      />
    </Spotlight>
  );
}

/** Leads to the trade chat, where there is one, and tells of it once. */
export function TradeChatButton() {
  // Gives nothing where the route can't be opened, and then no button is shown.
  const openChat = useOptionalRoute('TradeChatAI');
  return openChat ? <ChatButton openChat={() => openChat(undefined)} /> : null;
}
