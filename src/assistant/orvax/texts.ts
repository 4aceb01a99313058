/*
 * Declares the chat's own wording as a map from key to English text, and hands out the functions
 * that read it. Names in double braces are filled in from outside, so renaming one means changing
 * its callers too. `{{funding}}` touches the word before it, and neither "from your balance" nor
 * "using {{method}}" starts with a space, so its value has to bring one; left empty, the sentence
 * still closes well, as in "Sell 5 BTC for USD." The `LIST` text joins the last item to those
 * before it: "BTC, ETH" and "SOL" give "BTC, ETH and SOL".
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/** Of the chat itself; each card brings its own. */
export const chatTexts = defineTexts({
  'ORVAX_CHAT.APPROVAL.NOT_SENT': 'Not sent',
  'ORVAX_CHAT.APPROVAL.APPROVE': 'Approve',
  'ORVAX_CHAT.APPROVAL.DECLINE': 'Decline',
  'ORVAX_CHAT.APPROVAL.approved': 'You approved this.',
  'ORVAX_CHAT.APPROVAL.rejected': 'You declined this.',
  'ORVAX_CHAT.APPROVAL.REQUIRED': 'Approval required',
  'ORVAX_CHAT.APPROVAL.REQUIRED_FOR': 'Orvax needs your approval to continue with {{toolName}}.',
  'ORVAX_CHAT.APPROVAL.TRADE': 'Approve trade',
  'ORVAX_CHAT.APPROVAL.TRADES': 'Approve multi-asset trade',
  'ORVAX_CHAT.APPROVAL.buy': 'Buy {{assets}} with {{amount}}{{funding}}.',
  'ORVAX_CHAT.APPROVAL.sell': 'Sell {{amount}} for {{assets}}{{funding}}.',
  'ORVAX_CHAT.APPROVAL.buyAll': 'Buy {{assets}}{{funding}}.',
  'ORVAX_CHAT.APPROVAL.sellAll': 'Sell {{assets}}{{funding}}.',
  'ORVAX_CHAT.APPROVAL.FROM_BALANCE': 'from your balance',
  'ORVAX_CHAT.APPROVAL.USING': 'using {{method}}',
  'ORVAX_CHAT.APPROVAL.LIST': '{{others}} and {{last}}',
  'ORVAX_CHAT.TITLE': 'Orvax',
  'ORVAX_CHAT.COMPOSER.PLACEHOLDER': 'Ask anything',
  'ORVAX_CHAT.COMPOSER.ANSWER_PLACEHOLDER': 'Or type your answer',
  'ORVAX_CHAT.DISCLAIMER': 'Orvax can make mistakes. Nothing it says is investment advice.',
  'ORVAX_CHAT.EMPTY_STATE.GREETING': 'How can I help?',
  'ORVAX_CHAT.EMPTY_STATE.GREETING_NAMED': 'Hi {{name}}, how can I help?',
  'ORVAX_CHAT.ERROR.GONE':
    'Orvax no longer has this conversation. Ask again, and it starts a new one.',
  'ORVAX_CHAT.ERROR.INTERRUPTED':
    'The connection to Orvax was lost. The answer goes on when you try again.',
  'ORVAX_CHAT.ERROR.LOST':
    'Orvax lost the live response stream and could not resume it. Resend your message.',
  'ORVAX_CHAT.ERROR.REFUSED': 'Orvax could not accept this. Start a new message.',
  'ORVAX_CHAT.ERROR.STOPPED':
    'Orvax response was stopped locally before the server confirmed cancellation.',
  'ORVAX_CHAT.ERROR.TROUBLE': 'Orvax is having trouble right now. Try again in a moment.',
  'ORVAX_CHAT.ERROR.UNFINISHED': 'Orvax could not finish its answer.',
  'ORVAX_CHAT.ERROR.UNREACHABLE':
    'Orvax could not be reached. Check your connection and try again.',
  'ORVAX_CHAT.ERROR_CARD.COPY_DETAILS': 'Copy details for support',
  'ORVAX_CHAT.ERROR_CARD.RETRY': 'Try again',
  'ORVAX_CHAT.ERROR_CARD.TITLE': 'Something went wrong',
  'ORVAX_CHAT.LATEST': 'Go to the latest message',
  'ORVAX_CHAT.LINK_BANK.DISMISS': 'Not now',
  'ORVAX_CHAT.LINK_BANK.LINK': 'Link a bank',
  'ORVAX_CHAT.LINK_BANK.TITLE': 'Link your bank account',
  'ORVAX_CHAT.LINK_BANK.dismissed': 'No bank account was linked.',
  'ORVAX_CHAT.LINK_BANK.failed': 'The bank account couldn’t be linked.',
  'ORVAX_CHAT.LINK_BANK.linked': 'Your bank account is linked.',
  'ORVAX_CHAT.NEW_CHAT.ACTION': 'New chat',
  'ORVAX_CHAT.NEW_CHAT.BODY': 'This conversation will be deleted from your device.',
  'ORVAX_CHAT.NEW_CHAT.TITLE': 'Start a new chat?',
  'ORVAX_CHAT.NEW_THREAD':
    'I no longer have what we talked about before, so this is a new conversation.',
  'ORVAX_CHAT.QUICK_PROMPTS.A11Y_LABEL': 'Ask: {{label}}',
  'ORVAX_CHAT.QUICK_PROMPTS.PORTFOLIO': 'Build a portfolio',
  'ORVAX_CHAT.QUICK_PROMPTS.SETUP': 'Set up my agent',
  'ORVAX_CHAT.QUICK_PROMPTS.TRADE': 'Make a trade',
  'ORVAX_CHAT.STOPPED': 'You stopped this answer.',
  'ORVAX_CHAT.THINKING': 'Thinking…',
  'ORVAX_CHAT.TOOL.ORDER': 'Order',
  'ORVAX_CHAT.TOOL.PAYMENT': 'Payment method',
  'ORVAX_CHAT.TOOL.PRICE': 'Current price',
  'ORVAX_CHAT.TOOL.TRADE_SCREEN': 'Trade screen',
  'ORVAX_CHAT.UNSUPPORTED.TITLE': 'This can’t be shown in your version of the app',
  'ORVAX_CHAT.YOU': 'You',
});

/**
 * Keys are given in full and in their exact case: `ORVAX_CHAT.APPROVAL.APPROVE` is "Approve",
 * while `ORVAX_CHAT.APPROVAL.approved` is "You approved this." Both functions are taken off the
 * object and called without `chatTexts` in front, so neither may rely on `this`. As a React hook,
 * `useTranslation` belongs in a component or another hook; code outside of rendering has `t`.
 */
export const { t, useTranslation } = chatTexts;
