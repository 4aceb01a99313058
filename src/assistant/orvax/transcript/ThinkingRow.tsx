/*
 * Shows the waiting text with an entrance only, so it leaves at once when the answer takes its
 * place.
 */
import { ThinkingText } from '../../../components/chat';
import { useTranslation } from '../texts';
import { ChatRow } from './ChatRow';

/** Stands where the answer will. */
export function ThinkingRow() {
  const { t } = useTranslation();
  return (
    <ChatRow align="left" animateExiting={false} animateLayout={false}>
      <ThinkingText>{t('ORVAX_CHAT.THINKING')}</ThinkingText>
    </ChatRow>
  );
}
