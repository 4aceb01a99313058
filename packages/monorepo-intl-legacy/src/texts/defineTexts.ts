import { useSyncExternalStore } from 'react';
import common from '../languages/en';
import { addEnglish } from '../translations/english';
import { getReadyEngine, translationEngine } from '../translations/translationService';
import { drawSpans, shieldValues } from './richText';
import type { English, Texts, TextValues, TransProps } from './types';

function translate(key: string, values?: TextValues): string {
  const engine = getReadyEngine();
  return engine.t(key, {
    // Apart from the engine's options, so that a value may be called `lng` or `defaultValue`.
    replace: values,
    count: values?.count == null ? undefined : Number(values.count),
    context: values?.context?.toString(),
    // It would work them out anew for each text.
    lngs: engine.languages,
  });
}

// A new function each time, since screens keep what they computed from the last one.
const createTranslation = () => ({
  t: (key: string, values?: TextValues) => translate(key, values),
  language: translationEngine.language ?? 'en',
});

let translation = createTranslation();
const listeners = new Set<() => void>();

function renew(): void {
  translation = createTranslation();
  for (const listener of listeners) listener();
}

translationEngine.on('initialized', renew);
translationEngine.on('languageChanged', renew);
translationEngine.on('textsCorrected', renew);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const getTranslation = () => translation;

const useTranslation = () => useSyncExternalStore(subscribe, getTranslation, getTranslation);

function Trans({ i18nKey, values, components = [] }: TransProps<string>) {
  const { t } = useTranslation();
  return drawSpans(t(i18nKey, shieldValues(values)), components);
}

/**
 * For screens that the backend describes, whose keys no type knows. It reads every table that has
 * been loaded, so the code that draws such screens imports theirs.
 */
export const loadedTexts = {
  t: translate,
  Trans,
  useTranslation,
  exists: (key: string): boolean => getReadyEngine().exists(key),
  getLanguage: () => translation.language,
};

type TableOf<Included> = Included extends Texts<infer Table> ? Table : never;

type Joined<Included> = Included extends readonly [infer First, ...infer Rest]
  ? TableOf<First> & Joined<Rest>
  : unknown;

/**
 * A table of English texts. What it hands out takes its keys, those of the included tables and
 * the common ones, and no others: code that compiles has imported, and so loaded, what it shows.
 */
export function defineTexts<const Own extends English, Included extends { english: English }[]>(
  own: Own,
  ...included: Included
): Texts<Own & Joined<Included> & typeof common> {
  addEnglish(own);
  const english: English = Object.assign({}, ...included.map((texts) => texts.english), own);
  const hasKey = (key: string) => Object.hasOwn(english, key) || Object.hasOwn(common, key);
  const hasText = (key: string) => hasKey(key) || hasKey(`${key}_other`);
  return { english, t: translate, useTranslation, Trans, hasText } as never;
}
