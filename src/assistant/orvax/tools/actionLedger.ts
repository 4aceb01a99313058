/*
 * Keeps one entry per tool call id, which goes from queued to running to a settled outcome. Marks
 * replace an entry whole and drop the cached list, which `snapshot` builds again when next asked.
 */
import type { OrvaxActionOutcome } from './actionOutcomes';
import type { ActionLedgerEntry } from './types';

const isOpen = (entry: ActionLedgerEntry) =>
  entry.status === 'queued' || entry.status === 'running';

/** What became of the tool calls that run on this device. */
export class OrvaxActionLedger {
  #entries = new Map<string, ActionLedgerEntry>();
  #snapshot: readonly ActionLedgerEntry[] | undefined;

  #set(entry: ActionLedgerEntry): void {
    this.#entries.set(entry.toolCallId, entry);
    this.#snapshot = undefined;
  }

  /** Opens a settled call again: ask `isSettled` before, or the action is done twice. */
  markQueued(toolCallId: string, toolName: string, updatedAt: number): void {
    this.#set({ toolCallId, toolName, status: 'queued', updatedAt });
  }

  markRunning(toolCallId: string, toolName: string, updatedAt: number): void {
    // An unknown call counts as queued, so it may start; one that is running or settled keeps its
    // entry and time.
    const status = this.get(toolCallId)?.status ?? 'queued';
    if (status === 'queued') this.#set({ toolCallId, toolName, status: 'running', updatedAt });
  }

  markSettled(
    toolCallId: string,
    toolName: string,
    status: OrvaxActionOutcome,
    updatedAt: number,
  ): void {
    // The first outcome stays: after `declined`, a later `completed` changes nothing.
    if (!this.isSettled(toolCallId)) this.#set({ toolCallId, toolName, status, updatedAt });
  }

  has(toolCallId: string): boolean {
    return this.#entries.has(toolCallId);
  }

  get(toolCallId: string): ActionLedgerEntry | undefined {
    return this.#entries.get(toolCallId);
  }

  isSettled(toolCallId: string): boolean {
    const entry = this.get(toolCallId);
    return entry !== undefined && !isOpen(entry);
  }

  hydrate(entries: readonly ActionLedgerEntry[]): void {
    // Where an id occurs twice, the last entry wins.
    this.#entries = new Map(entries.map((entry) => [entry.toolCallId, entry]));
    this.#snapshot = undefined;
  }

  /** Oldest update first. The same list until something changes. */
  snapshot(): readonly ActionLedgerEntry[] {
    // The sort is stable, so entries with equal times stay in the order in which their ids were
    // first added.
    this.#snapshot ??= [...this.#entries.values()].sort(
      (one, other) => one.updatedAt - other.updatedAt,
    );
    return this.#snapshot;
  }
}
