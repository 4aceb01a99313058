/**
 * Maps four text keys of the trade chat to German.
 */
export default {
  'TRADE_CHAT_AI.CHAT.ERROR.BUTTON': 'Erneut versuchen',
  'TRADE_CHAT_AI.CHAT.NEW_CHAT.GO_BACK': 'Zurück',
  'TRADE_CHAT_AI.TERMS.ACCEPT': 'Akzeptieren und weiter',
  'TRADE_CHAT_AI.PROMPTS.4': 'Lerne die Grundlagen',
};
