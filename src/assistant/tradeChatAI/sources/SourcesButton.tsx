/*
 * Shows how many sources an answer has and passes the message's id on to the sheet, which reads
 * the sources from the store itself.
 */
import { ChevronDownSmall } from '@frontend/design-system-icons';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { useRootNavigation } from '../../../base/navigation';
import { messagesById$ } from '../store/chatStore';
import { useTranslation } from '../texts';

/** Opens the list of what an answer rests on. */
export function SourcesButton({ messageId }: { messageId: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // A missing message and a message without sources both count as 0, and then no button is drawn.
  // While an answer streams, the button can therefore appear late, once a piece brings sources.
  const count = useObserved(() => messagesById$[messageId]?.sources.get()?.length ?? 0);
  if (count === 0) return null;
  return (
    <Button
      alignSelf="center"
      emphasis="none"
      iconEnd={ChevronDownSmall}
      size="xxs"
      text={t('TRADE_CHAT_AI.CHAT.SOURCES.LABEL', { count })}
      tone="neutral"
      onPress={() => navigation.navigate('SourcesBottomSheet', { messageId })}
    />
  );
}
