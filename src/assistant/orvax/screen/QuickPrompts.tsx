/*
 * Supplies four ready-made first messages and shows them as a row of buttons. The label is what
 * the customer reads, while actionPayload is what a press hands to onSelect, so the wording of one
 * can change without the other.
 */
import { useMemo } from 'react';
import type { OrvaxSuggestion } from '../controller/suggestions';
import { useTranslation } from '../texts';
import { SuggestionRow } from './SuggestionRow';

/** The agent gets them in English, whatever the app's language. */
export function useQuickPromptSuggestions(): OrvaxSuggestion[] {
  const { t } = useTranslation();
  // The list is rebuilt when t changes, and other renders reuse the same array.
  return useMemo(
    () => [
      {
        id: 'portfolio',
        label: t('ORVAX_CHAT.QUICK_PROMPTS.PORTFOLIO'),
        actionPayload: 'Help me build my Portfolio',
      },
      {
        id: 'trade',
        label: t('ORVAX_CHAT.QUICK_PROMPTS.TRADE'),
        actionPayload: 'Help me make a trade',
      },
      { id: 'setup', label: t('ORVAX_CHAT.QUICK_PROMPTS.SETUP'), actionPayload: 'Setup agent' },
      {
        id: 'multi-trade',
        label: 'Multi-buy',
        actionPayload: 'Buy some BTC, ETH & XRP, 10 USD of each please',
      },
    ],
    [t],
  );
}

/** To begin a conversation with. */
export const QuickPrompts = ({ onSelect }: { onSelect: (actionPayload: string) => void }) => (
  <SuggestionRow suggestions={useQuickPromptSuggestions()} onSelect={onSelect} />
);
