/*
 * Carries two-factor events through channels that live as long as the module, and offers hooks
 * that tie a subscription to a component's life. An emit calls the current listeners
 * synchronously, in the order they subscribed. The loading and error hooks copy what they hear
 * into state.
 */
import { useEffect, useState } from 'react';

/** Keeps no values: a listener hears only what is emitted after it came. */
function createEvent<Values extends unknown[]>() {
  // The array is replaced, not altered, so an `emit` under way finishes over the list it began
  // with, even if a listener unsubscribes meanwhile.
  let subscriptions: { listener: (...values: Values) => void }[] = [];
  return {
    emit(...values: Values): void {
      for (const { listener } of subscriptions) listener(...values);
    },
    on(listener: (...values: Values) => void): () => void {
      // A fresh object per subscription lets the same function subscribe twice and end each one
      // separately.
      const subscription = { listener };
      subscriptions = [...subscriptions, subscription];
      return () => {
        subscriptions = subscriptions.filter((other) => other !== subscription);
      };
    },
  };
}

/** Lets a two-factor step and whoever opened it talk without holding each other. */
const bus = {
  TFA_COMPLETE: createEvent<[first: unknown, second: unknown]>(),
  TFA_DISMISS: createEvent<[]>(),
  TFA_IS_LOADING_CHANGE: createEvent<[isLoading: boolean]>(),
  TFA_ERROR_TEXT_CHANGE: createEvent<[errorText?: string]>(),
};

export const { emit: emitTfaChange, on: onTfaChange } = bus.TFA_COMPLETE;
export const { emit: emitTfaDismiss, on: onTfaDismiss } = bus.TFA_DISMISS;
export const { emit: emitTfaIsLoadingChange, on: onTfaIsLoadingChange } = bus.TFA_IS_LOADING_CHANGE;
export const { emit: emitTfaErrorTextChange, on: onTfaErrorTextChange } = bus.TFA_ERROR_TEXT_CHANGE;

/**
 * Pass a stable function: an inline one resubscribes after each render.
 */
export function useOnTfaComplete(listener: (first: unknown, second: unknown) => void): void {
  useEffect(() => onTfaChange(listener), [listener]);
}

export function useOnTfaDismiss(listener: () => void): void {
  useEffect(() => onTfaDismiss(listener), [listener]);
}

/**
 * `initial` counts for the first render only; later values of it are ignored.
 */
export function useTfaIsLoading(initial: boolean): boolean {
  const [isLoading, setIsLoading] = useState(initial);
  useEffect(() => onTfaIsLoadingChange(setIsLoading), []);
  return isLoading;
}

/**
 * An emit without a text clears the former one.
 */
export function useTfaErrorText(): string | undefined {
  const [errorText, setErrorText] = useState<string>();
  useEffect(() => onTfaErrorTextChange(setErrorText), []);
  return errorText;
}
