import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** Apart from the chat's own, since "Explore" shows them before the chat is fetched. */
export const { useTranslation } = defineTexts({
  'TRADE_CHAT_AI.ENTRY.LABEL': 'Ask about the markets',
  'TRADE_CHAT_AI.ENTRY.SPOTLIGHT':
    'Ask about any coin or share, and read an answer with its sources.',
  'TRADE_CHAT_AI.ENTRY.SPOTLIGHT_TITLE': 'Questions about the markets?',
});
