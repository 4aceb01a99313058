import { useOnboardingConfig } from '../OnboardingUIProvider';

type Update<Value> = Value | ((stored: Value | undefined) => Value);

export function useStoredKycValue<Value>(key: string) {
  'use no memo'; // The compiler can't know that the configured hook never changes.
  const { useOnboardingStorage } = useOnboardingConfig();
  const [record, setRecord] = useOnboardingStorage();
  const setValue = (next: Update<Value>) =>
    setRecord((stored) => ({
      ...stored,
      [key]: next instanceof Function ? next(stored[key] as Value | undefined) : next,
    }));
  return [record[key] as Value | undefined, setValue] as const;
}

export function useStoredKycArray<Item>(key: string, { unique = false } = {}) {
  const [stored, setStored] = useStoredKycValue<Item[]>(key);
  const tidy = (list: Item[] | undefined) => {
    const items = Array.isArray(list) ? list : [];
    return unique ? [...new Set(items)] : items;
  };
  const setList = (next: Item[] | ((list: Item[]) => Item[])) =>
    setStored((list) => tidy(next instanceof Function ? next(tidy(list)) : next));
  return [tidy(stored), setList] as const;
}
