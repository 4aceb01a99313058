/*
 * Picks up to five question keys at random and returns their translated prompts and questions as
 * two lists matched by position. The draw is kept in state with the occasion it was made for, so
 * ordinary redraws keep the same questions.
 */
import { useState } from 'react';
import { useTranslation } from '../texts';
import {
  DEFAULT_PROMPTS,
  DEFAULT_QUESTIONS,
  parseIndexFromKey,
  QUESTION_PROMPT_MAP,
} from './catalogue';

const MOST_PROMPTS = 5;
const KEYS = Object.keys(QUESTION_PROMPT_MAP);

/**
 * Sorts a copy, because sort works in place and would reorder KEYS itself.
 */
const drawKeys = () => [...KEYS].sort(() => Math.random() - 0.5).slice(0, MOST_PROMPTS);

/**
 * 'Q_3' gives position 2, the third question; its prompt key 'P_2' gives position 1, the second
 * prompt.
 */
const entryOf = <Entry extends string>(list: readonly [Entry, ...Entry[]], key: unknown): Entry =>
  list[parseIndexFromKey(key, 0, list.length - 1)] ?? list[0];

/** Questions to begin with, drawn anew in each language and each time they are wanted again. */
export function useDefaultPrompts(enabled: boolean) {
  const { t, language } = useTranslation();
  const occasion = `${enabled} ${language}`;
  const [draw, setDraw] = useState(() => ({ occasion, keys: drawKeys() }));
  // Setting state during render makes React render again at once with the new draw; the comparison
  // keeps that from looping.
  if (draw.occasion !== occasion) setDraw({ occasion, keys: drawKeys() });
  const keys = enabled ? draw.keys : [];
  return {
    defaultPrompts: keys.map((key) => t(entryOf(DEFAULT_PROMPTS, QUESTION_PROMPT_MAP[key]))),
    defaultQuestions: keys.map((key) => t(entryOf(DEFAULT_QUESTIONS, key))),
  };
}
