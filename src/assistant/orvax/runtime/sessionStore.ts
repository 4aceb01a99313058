/*
 * Keeps one chat session and one draft text as strings in a key-value store, under two separate
 * keys. A session is written as plain JSON and checked only when it is read: the text passes a
 * schema, then actions that had not ended are marked stale and counted for the caller. The draft
 * bypasses the schema, so it can be kept before any thread exists. Nothing is cached here, so each
 * read parses the stored text again.
 */
import { z } from 'zod';
import { ORVAX_ACTION_OUTCOMES } from '../tools/actionOutcomes';
import type { ActionLedgerEntry } from '../tools/types';
import { readAgentMessages } from '../transport/readEvents';
import type { OrvaxKeyValueStore } from './sessionStorage';
import type { OrvaxPersistedSession } from './types';

const KEY = 'session';
const DRAFT_KEY = 'draft';

const record = z.record(z.string(), z.unknown());

/**
 * A field without a catch fails the whole session, so an empty threadId or a numeric chatId loses
 * all of it. A field with one falls back alone, but the catch sits on the list, not on its
 * entries: a single ledger entry whose updatedAt is a string empties the whole ledger.
 */
const sessionSchema = z.object({
  chatId: z.string().optional(),
  threadId: z.string().min(1),
  activeRunId: z.string().optional(),
  messages: z.unknown().transform(readAgentMessages),
  state: record.catch({}),
  actionLedger: z
    .array(
      z.object({
        toolCallId: z.string(),
        toolName: z.string(),
        status: z.enum(['queued', 'running', ...ORVAX_ACTION_OUTCOMES]),
        updatedAt: z.number(),
      }),
    )
    .catch([]),
  pendingCommandDeliveries: z
    .array(
      z.object({
        key: z.string(),
        kind: z.string(),
        clientRequestId: z.string(),
        threadId: z.string().optional(),
        runId: z.string().optional(),
        persistedOnRestart: z.boolean(),
        startedAt: z.number(),
      }),
    )
    .catch([]),
  pendingToolResults: z
    .array(
      z.object({
        toolCallId: z.string(),
        toolName: z.string(),
        result: record,
        transportContent: z.string().optional(),
        clientRequestId: z.string(),
        updatedAt: z.number(),
      }),
    )
    .catch([]),
  draftText: z.string().catch(''),
  updatedAt: z.number().catch(0),
  isStopped: z.boolean().optional().catch(undefined),
});

export interface OrvaxRestoredSession extends OrvaxPersistedSession {
  /** How many actions had not ended when the session was written. */
  recoveredRunningActionCount: number;
}

export interface OrvaxSessionStore {
  /** Nothing where none was written, or where it can't be read any more. */
  read: () => OrvaxRestoredSession | undefined;
  write: (session: OrvaxPersistedSession) => void;
  /** What was written in a chat that has no session yet. */
  readDraft: () => string;
  writeDraft: (text: string) => void;
  clear: () => void;
}

const isUnfinished = ({ status }: ActionLedgerEntry) => status === 'queued' || status === 'running';

/** What an action did before the app ended can't be known, so it must not run again. */
const settle = (entry: ActionLedgerEntry): ActionLedgerEntry =>
  isUnfinished(entry) ? { ...entry, status: 'stale' } : entry;

function parse(text: string) {
  try {
    // JSON.parse throws on malformed text, while safeParse leaves data undefined on a mismatch, so
    // both end as undefined for the caller.
    return sessionSchema.safeParse(JSON.parse(text)).data;
  } catch {
    return undefined;
  }
}

export function createOrvaxSessionStore(storage: OrvaxKeyValueStore): OrvaxSessionStore {
  return {
    read() {
      const session = parse(storage.getString(KEY) ?? '');
      // The count is taken from the parsed ledger, not the settled one, where it would be 0.
      // Stored as queued, running, completed, the ledger comes back as stale, stale, completed
      // with a count of 2.
      return (
        session && {
          ...session,
          chatId: session.chatId,
          activeRunId: session.activeRunId,
          actionLedger: session.actionLedger.map(settle),
          recoveredRunningActionCount: session.actionLedger.filter(isUnfinished).length,
        }
      );
    },
    write: (session) => storage.set(KEY, JSON.stringify(session)),
    readDraft: () => storage.getString(DRAFT_KEY) ?? '',
    writeDraft: (text) => storage.set(DRAFT_KEY, text),
    clear() {
      storage.remove(KEY);
      storage.remove(DRAFT_KEY);
    },
  };
}
