/*
 * Gives a component its text by key and redraws it when the translation engine starts or changes
 * language. The hook's snapshot is the finished string, so an event causes a redraw only when the
 * text itself differs.
 */
import { translationEngine } from '@frontend/monorepo-intl-legacy';
import { useSyncExternalStore } from 'react';
import { type KitTextKey, kitLanguages } from './languages';

const CHANGES = ['initialized', 'languageChanged'];

function subscribe(listener: () => void) {
  for (const event of CHANGES) translationEngine.on(event, listener);
  return () => {
    for (const event of CHANGES) translationEngine.off(event, listener);
  };
}

type Values = Record<string, string>;

/**
 * A name without a value becomes an empty string: "Page {{page}}" without values reads "Page ".
 */
const inEnglish = (key: KitTextKey, values: Values) =>
  kitLanguages.en[key].replace(/{{(\w+)}}/g, (_, name) => values[name] ?? '');

/** Reads English until the app has started its translations: overlays may show before that. */
export function useKitText(key: KitTextKey, values: Values = {}): string {
  const read = () =>
    translationEngine.isInitialized ? translationEngine.t(key, values) : inEnglish(key, values);
  return useSyncExternalStore(subscribe, read, read);
}
