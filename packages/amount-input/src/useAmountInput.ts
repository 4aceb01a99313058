import { useMemo, useState, useSyncExternalStore } from 'react';
import { limitDecimals } from './amountText';

interface TextStore<Text> {
  get(): Text;
  set(text: string): void;
  subscribe(listener: () => void): () => void;
}

/** The typed text. It lives outside its screen's state, so a key renders only those who read it. */
export type AmountInput = TextStore<string>;

/** Nothing until the first key. */
export type TypedText = TextStore<string | undefined>;

function createTypedText(): TypedText {
  let text: string | undefined;
  const listeners = new Set<() => void>();
  return {
    get: () => text,
    set(next) {
      if (next === text) return;
      text = next;
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** For a form that has to know whether anything is typed before it knows what the amount is in. */
export const useTypedText = (): TypedText => useState(createTypedText)[0];

/**
 * Never renders its caller again. The amount that it begins with, and how many decimals it may have,
 * can change as more is known: neither touches what has been typed.
 */
export function useAmountInput(
  beginning = '',
  { typed, maxDecimals }: { typed?: TypedText; maxDecimals?: number } = {},
): AmountInput {
  const own = useTypedText();
  const { get, set, subscribe } = typed ?? own;
  return useMemo(() => {
    function getShown() {
      const text = get() ?? beginning;
      return maxDecimals === undefined ? text : limitDecimals(text, maxDecimals);
    }
    return { get: getShown, set, subscribe };
  }, [get, set, subscribe, beginning, maxDecimals]);
}

export const useAmount = (input: AmountInput): string =>
  useSyncExternalStore(input.subscribe, input.get);

/**
 * The currency to type in. Balances that arrive late, or another tab, can change the likeliest one;
 * an amount that is typed already keeps its own until it is deleted.
 */
export function useCurrencyOfTyped({ get, subscribe }: TypedText, likeliest: string): string {
  const [currency, setCurrency] = useState(likeliest);
  // The same with every key while nothing has changed, so that none renders the form.
  const isFree = useSyncExternalStore(subscribe, () => currency === likeliest || !get());
  if (isFree && currency !== likeliest) setCurrency(likeliest);
  return isFree ? likeliest : currency;
}
