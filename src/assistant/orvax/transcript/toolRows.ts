import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { createContext } from 'react';
import { readList, readRecord, readText } from '../payload';
import type { chatTexts } from '../texts';
import type { JsonObject } from '../tools/types';

/** Which rows the customer has opened. */
export const ToolRowsContext = createContext<{
  expandedToolCallIds: ReadonlySet<string>;
  toggleTool: (toolCallId: string) => void;
}>({ expandedToolCallIds: new Set(), toggleTool: () => undefined });

const NAMES: Record<string, TextKey<typeof chatTexts> | undefined> = {
  v2_get_prospective: 'ORVAX_CHAT.TOOL.PRICE',
  v2_quote: 'ORVAX_CHAT.TOOL.PRICE',
  v2_execute: 'ORVAX_CHAT.TOOL.ORDER',
  open_confirm_trade_sheet: 'ORVAX_CHAT.TOOL.TRADE_SCREEN',
  request_trade_info: 'ORVAX_CHAT.TOOL.PAYMENT',
};

export const getToolNameKey = (toolName: string) => NAMES[toolName];

/** For a tool that is newer than the app, and for what any is called with. */
export const toWords = (name: string) => {
  const words = name
    .replace(/_/g, ' ')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
};

function describeValue(value: unknown): string {
  if (typeof value === 'string' || typeof value === 'number') return String(value);
  const record = readRecord(value);
  if (record)
    return [readText(record, 'amount'), readText(record, 'asset')].filter(Boolean).join(' ');
  return readList(value, (entry) => describeValue(entry) || undefined).join(', ');
}

/** What the tool was called with, in so far as it means something to the customer. */
export const describeToolArgs = (args: JsonObject = {}) =>
  Object.entries(args).flatMap(([name, value]) => {
    const text = /(^|_)(id|ref)$|Id$/.test(name) ? '' : describeValue(value);
    return text ? [{ label: toWords(name), value: text }] : [];
  });
