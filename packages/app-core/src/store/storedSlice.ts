import { parseStoredRecord } from '@frontend/storage';

/** As the persistence layer writes it: each field is a JSON text of its own. */
export type StoredSlice = Partial<Record<string, string>>;

export const readStoredSlice = (text: string | null | undefined): StoredSlice =>
  parseStoredRecord<StoredSlice>(text ?? undefined, {});

/** What is damaged has none, and is replaced. */
export const getStoredVersion = ({ _persist = '' }: StoredSlice): number =>
  Number(/"version":(\d+)/.exec(_persist)?.[1] ?? -1);
