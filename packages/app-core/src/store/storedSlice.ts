import { parseStoredRecord } from '@frontend/storage';

/** As the persistence layer writes it: each field is a JSON text of its own. */
export type StoredSlice = Partial<Record<string, string>>;

export const readStoredSlice = (text: string | null | undefined): StoredSlice =>
  parseStoredRecord<StoredSlice>(text ?? undefined, {});

export const getStoredVersion = ({ _persist }: StoredSlice): number =>
  _persist ? JSON.parse(_persist).version : -1;
