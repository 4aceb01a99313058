/*
 * Turns unknown data, from storage or from an answer's events, into typed messages, sources and
 * questions. Nothing here throws for a wrong form: a bad item is dropped and its neighbours stay.
 * Where two sources share an address, the later entry wins but takes the place of the first.
 */
import { isRecord } from '@frontend/guards';
import type { ChatMessage, ChatMessages, ChatSource } from './types';

/**
 * Empty text counts as missing, so an empty title is left out and a message without text is
 * dropped.
 */
const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/**
 * A reader returns undefined to reject an item, and `flatMap` then adds nothing for it; a value
 * that is no list gives an empty one.
 */
const readList = <Item>(value: unknown, read: (item: unknown) => Item | undefined): Item[] =>
  (Array.isArray(value) ? value : []).flatMap((item) => read(item) ?? []);

function readSource(value: unknown): ChatSource | undefined {
  if (!isRecord(value) || !isText(value.url)) return undefined;
  return { url: value.url, ...(isText(value.title) && { title: value.title }) };
}

/** Each page once. */
export const readSources = (value: unknown): ChatSource[] => [
  ...new Map(readList(value, readSource).map((source) => [source.url, source])).values(),
];

/** Each once. */
export const readQuestions = (value: unknown): string[] => [
  ...new Set(readList(value, (item) => (isText(item) ? item : undefined))),
];

function readMessage(value: unknown): ChatMessage | undefined {
  if (!isRecord(value) || !isText(value.text)) return undefined;
  const { role, sources, relatedQuestions } = value;
  // Only a stored `true` marks a message as stopped; for other values the field is left out.
  const text = { text: value.text, ...(value.isStopped === true && { isStopped: true }) };
  if (role === 'user') return { role, ...text };
  if (role !== 'assistant') return undefined;
  return {
    role,
    ...text,
    sources: readSources(sources),
    relatedQuestions: readQuestions(relatedQuestions),
  };
}

/** A stored conversation; what is damaged in it is left out. */
export const readMessages = (stored: unknown): ChatMessages =>
  Object.fromEntries(
    Object.entries(isRecord(stored) ? stored : {}).flatMap(([id, value]) => {
      const message = readMessage(value);
      return message ? [[id, message]] : [];
    }),
  );

/** Whether the last question waits for its answer. */
export function isUnanswered(messages: ChatMessages): boolean {
  // An empty conversation has no last message and gives false, as does one that ends with an
  // answer.
  const last = Object.values(messages).at(-1);
  return last?.role === 'user' && !last.isStopped;
}
