import { readList, readRecord, readText } from '../payload';
import type { JsonObject } from '../tools/types';

/** A reply that the agent offers. Choosing it sends its payload as the customer's message. */
export interface OrvaxSuggestion {
  id: string;
  label: string;
  actionPayload: string;
}

function readSuggestion(entry: unknown): OrvaxSuggestion | undefined {
  const record = readRecord(entry) ?? {};
  const id = readText(record, 'id');
  const label = readText(record, 'label');
  const actionPayload = readText(record, 'action_payload', 'actionPayload');
  return id === undefined || label === undefined || actionPayload === undefined
    ? undefined
    : { id, label, actionPayload };
}

const readOrvaxSuggestionArray = (value: unknown) => readList(value, readSuggestion);

/** Those right under the answer: the suggestions stand in where there are no quick replies. */
export const readOrvaxInlineQuickReplies = ({
  quick_replies,
  quickReplies,
  suggestions,
}: JsonObject): OrvaxSuggestion[] =>
  readOrvaxSuggestionArray(quick_replies ?? quickReplies ?? suggestions);

/** Those above the composer, which never repeat the ones under the answer. */
export const readOrvaxBottomSuggestions = ({
  quick_replies,
  quickReplies,
  suggestions,
}: JsonObject): OrvaxSuggestion[] =>
  readOrvaxSuggestionArray(quick_replies ?? quickReplies).length > 0
    ? readOrvaxSuggestionArray(suggestions)
    : [];
