import { moduleManager } from '@frontend/app-core';
import type { BackendModule } from 'i18next';

export type TranslationTable = Record<string, string>;

export const DEFAULT_NAMESPACE = 'translation';

const LOAD_TIMEOUT_MS = 3000;

const normalize = (locale: string) => locale.replace('_', '-').toLowerCase();

const loadersOf = (language: string) =>
  moduleManager
    .getValuesForAllModules('translations')
    .flatMap((loaders) => Object.entries(loaders))
    .flatMap(([locale, load]) => (normalize(locale) === normalize(language) ? [load] : []));

async function merge(loads: Promise<{ default: TranslationTable }>[]): Promise<TranslationTable> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(reject, LOAD_TIMEOUT_MS, new Error('Translations take too long to load'));
  });
  try {
    const tables = await Promise.race([Promise.all(loads), timeout]);
    return Object.assign({}, ...tables.map((table) => table.default));
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Loads a language other than English from the `translations` of all modules. It comes whole,
 * before it is shown, so that no screen opens in English first.
 */
export const tablesBackend: BackendModule = {
  type: 'backend',
  init: () => {},
  read(language, _namespace, callback) {
    const loaders = loadersOf(language);
    // Without a wait, English texts stand with the first frame.
    if (loaders.length === 0) return callback(null, {});
    merge(loaders.map((load) => load())).then(
      (table) => callback(null, table),
      (error) => callback(error, true),
    );
  },
};
