export const DEFAULT_QUESTIONS = [
  'TRADE_CHAT_AI.QUESTIONS.1',
  'TRADE_CHAT_AI.QUESTIONS.2',
  'TRADE_CHAT_AI.QUESTIONS.3',
  'TRADE_CHAT_AI.QUESTIONS.4',
  'TRADE_CHAT_AI.QUESTIONS.5',
  'TRADE_CHAT_AI.QUESTIONS.6',
  'TRADE_CHAT_AI.QUESTIONS.7',
  'TRADE_CHAT_AI.QUESTIONS.8',
  'TRADE_CHAT_AI.QUESTIONS.9',
] as const;

export const DEFAULT_PROMPTS = [
  'TRADE_CHAT_AI.PROMPTS.1',
  'TRADE_CHAT_AI.PROMPTS.2',
  'TRADE_CHAT_AI.PROMPTS.3',
  'TRADE_CHAT_AI.PROMPTS.4',
] as const;

/** The prompt line above each question. After its "_", a key has the place in its list, from 1. */
export const QUESTION_PROMPT_MAP: Readonly<Record<string, string>> = {
  Q_1: 'P_1',
  Q_2: 'P_1',
  Q_3: 'P_2',
  Q_4: 'P_2',
  Q_5: 'P_2',
  Q_6: 'P_3',
  Q_7: 'P_3',
  Q_8: 'P_4',
  Q_9: 'P_4',
};

/** The list position that a key names. */
export function parseIndexFromKey(key: unknown, fallback: number, highest: number): number {
  const [, place = ''] = typeof key === 'string' ? key.split('_') : [];
  const number = Number.parseInt(place, 10);
  return Number.isNaN(number) ? fallback : Math.min(highest, Math.max(0, number - 1));
}
