import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** Of the chat itself; each card brings its own. */
export const chatTexts = defineTexts({
  'ORVAX_CHAT.TITLE': 'Orvax',
  'ORVAX_CHAT.COMPOSER.PLACEHOLDER': 'Ask anything',
  'ORVAX_CHAT.COMPOSER.ANSWER_PLACEHOLDER': 'Or type your answer',
  'ORVAX_CHAT.COMPOSER.SEND': 'Send',
  'ORVAX_CHAT.COMPOSER.STOP': 'Stop the answer',
  'ORVAX_CHAT.DISCLAIMER': 'Orvax can make mistakes. Nothing it says is investment advice.',
  'ORVAX_CHAT.EMPTY_STATE.GREETING': 'How can I help?',
  'ORVAX_CHAT.EMPTY_STATE.GREETING_NAMED': 'Hi {{name}}, how can I help?',
  'ORVAX_CHAT.ERROR_CARD.RETRY': 'Try again',
  'ORVAX_CHAT.ERROR_CARD.TITLE': 'Something went wrong',
  'ORVAX_CHAT.LATEST': 'Go to the latest message',
  'ORVAX_CHAT.NEW_CHAT.ACTION': 'New chat',
  'ORVAX_CHAT.NEW_CHAT.BODY': 'This conversation will be deleted from your device.',
  'ORVAX_CHAT.NEW_CHAT.TITLE': 'Start a new chat?',
  'ORVAX_CHAT.QUICK_PROMPTS.A11Y_LABEL': 'Ask: {{label}}',
  'ORVAX_CHAT.QUICK_PROMPTS.PORTFOLIO': 'Build a portfolio',
  'ORVAX_CHAT.QUICK_PROMPTS.SETUP': 'Set up my agent',
  'ORVAX_CHAT.QUICK_PROMPTS.TRADE': 'Make a trade',
  'ORVAX_CHAT.STOPPED': 'You stopped this answer.',
  'ORVAX_CHAT.THINKING': 'Thinking…',
  'ORVAX_CHAT.UNSUPPORTED.TITLE': 'This can’t be shown in your version of the app',
  'ORVAX_CHAT.YOU': 'You',
});

export const { t, useTranslation } = chatTexts;
