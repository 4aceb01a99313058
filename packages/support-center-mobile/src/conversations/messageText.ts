/*
 * Gets the text out of a message and formats its time for display; an empty text counts as none.
 */
import { createDateTimeFormatter } from '@frontend/formatting-core';
import type { SupportConversationMessage } from '@frontend/zweb-internal-handlers';

/** Nothing for pictures and files. */
export const getTextContent = ({ content }: SupportConversationMessage): string | undefined =>
  content?.text?.text || undefined;

/**
 * Takes whatever the Date constructor takes, and shows day and time.
 */
export const formatTimestamp = (locale: string, time: string | number | Date): string =>
  createDateTimeFormatter(locale, 'datetime', 'medium')(new Date(time));
