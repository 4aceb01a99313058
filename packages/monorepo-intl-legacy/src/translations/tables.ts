import { loadOnceOnline, moduleManager } from '@frontend/app-core';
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

async function loadTable(language: string): Promise<TranslationTable> {
  const tables = await Promise.all(loadersOf(language).map(loadOnceOnline));
  return Object.assign({}, ...tables.map((table) => table.default));
}

/**
 * Loads a language other than English from the `translations` of all modules. It comes whole,
 * before it is shown, so that no screen opens in English first. On a poor line the app begins in
 * English after all, and `addLate` is given the table once it is there.
 */
export const createTablesBackend = (
  addLate: (language: string, table: TranslationTable) => void,
): BackendModule => ({
  type: 'backend',
  init: () => {},
  read(language, _namespace, callback) {
    // Without a wait, English texts stand with the first frame.
    if (loadersOf(language).length === 0) return callback(null, {});
    let isLate = false;
    const timer = setTimeout(() => {
      isLate = true;
      callback(new Error('Translations take too long to load'), false);
    }, LOAD_TIMEOUT_MS);
    void loadTable(language).then((table) => {
      clearTimeout(timer);
      if (isLate) addLate(language, table);
      else callback(null, table);
    });
  },
});
