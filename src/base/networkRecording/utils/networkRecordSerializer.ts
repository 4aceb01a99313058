import type { NetworkRecord } from '../types';

/** The store's own form of a value: an object whose one key names the type. */
export type StoredValue =
  | { stringValue: string }
  /** In digits, since JSON's numbers are too short for its integers. */
  | { integerValue: string }
  | { mapValue: { fields?: StoredFields } };

export type StoredFields = Record<string, StoredValue>;

export interface StoredDocument {
  fields: StoredFields;
}

type Plain = string | number | { [name: string]: Plain | undefined };

function encodeValue(value: Plain): StoredValue {
  if (typeof value === 'string') return { stringValue: value };
  if (typeof value === 'number') return { integerValue: String(value) };
  return { mapValue: { fields: encodeFields(value) } };
}

const encodeFields = (record: Record<string, Plain | undefined>): StoredFields =>
  Object.fromEntries(
    Object.entries(record).flatMap(([name, value]) =>
      value === undefined ? [] : [[name, encodeValue(value)]],
    ),
  );

function decodeValue(value: StoredValue): Plain {
  if ('stringValue' in value) return value.stringValue;
  if ('integerValue' in value) return Number.parseInt(value.integerValue, 10);
  return decodeFields(value.mapValue.fields);
}

/** The store leaves the fields of an empty map out. */
const decodeFields = (fields: StoredFields = {}): Record<string, Plain> =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, decodeValue(value)]));

export const encodeNetworkRecord = ({ request, response }: NetworkRecord): StoredDocument => ({
  fields: encodeFields({ request: { ...request }, response: { ...response } }),
});

export const decodeNetworkRecord = ({ fields }: StoredDocument): NetworkRecord =>
  decodeFields(fields) as unknown as NetworkRecord;
