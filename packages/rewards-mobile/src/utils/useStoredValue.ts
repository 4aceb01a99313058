import { persistentStorage } from '@frontend/storage';
import { useMMKVString } from 'react-native-mmkv';
import type { ZodType } from 'zod';

function read<Value>(text: string | undefined, schema: ZodType<Value>): Value | undefined {
  try {
    return text === undefined ? undefined : schema.parse(JSON.parse(text));
  } catch {
    return undefined;
  }
}

/** A record on the device that every reader follows. One that is damaged counts as absent. */
export function useStoredValue<Value>(key: string, schema: ZodType<Value>) {
  const [text, setText] = useMMKVString(key, persistentStorage);
  const update = (change: (stored: Value | undefined) => Value | undefined) =>
    setText((stored) => JSON.stringify(change(read(stored, schema))));
  return [read(text, schema), update] as const;
}
