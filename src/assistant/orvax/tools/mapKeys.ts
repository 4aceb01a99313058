/** Under which key a card hands in the customer's answer; each kind of item has its own. */
export const APPROVAL_MAP_KEY = 'approval';
export const TRADE_APPROVAL_MAP_KEY = 'trade_approval';
export const MULTI_TRADE_APPROVAL_MAP_KEY = 'multi_trade_approval';
export const QUESTION_MAP_KEY = 'question';
export const ASK_USER_QUESTIONS_MAP_KEY = 'question_card';
