import { type ModuleConfiguration, moduleManager } from '@frontend/app-core';
import type { BackendModule } from 'i18next';

type TablesByLocale = NonNullable<ModuleConfiguration['translations']>;
export type TranslationTable = TablesByLocale[string];

type LoadTable = () => Promise<{ default: TranslationTable }>;

export const DEFAULT_NAMESPACE = 'translation';

const LOAD_TIMEOUT_MS = 3000;
const loaders = new WeakMap<TranslationTable, LoadTable>();

/** Stands in a module's `translations` for a table that is loaded when its language is shown. */
export function onDemand(load: LoadTable): TranslationTable {
  const table: TranslationTable = {};
  loaders.set(table, load);
  return table;
}

/** Keeps the keys of a package apart from all others; `useTranslation(namespace)` reads them. */
export const inNamespace = (namespace: string, tables: TablesByLocale): TablesByLocale =>
  Object.fromEntries(
    Object.entries(tables).map(([locale, table]) => [`${namespace}/${locale}`, table]),
  );

const normalize = (locale: string) => locale.replace('_', '-').toLowerCase();

const gatherTables = () =>
  moduleManager.getValuesForAllModules('translations').flatMap((tables) =>
    Object.entries(tables).map(([key, table]) => {
      const [locale = '', namespace = DEFAULT_NAMESPACE] = key.split('/').reverse();
      return { namespace, locale: normalize(locale), table };
    }),
  );

export const getNamespaces = (): string[] => [
  ...new Set([DEFAULT_NAMESPACE, ...gatherTables().map(({ namespace }) => namespace)]),
];

const merge = (tables: TranslationTable[]): TranslationTable => Object.assign({}, ...tables);

async function loadTables(tables: TranslationTable[]): Promise<TranslationTable> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(reject, LOAD_TIMEOUT_MS, new Error('Translations take too long to load'));
  });
  const loads = tables.map(async (table) => (await loaders.get(table)?.())?.default ?? table);
  try {
    return merge(await Promise.race([Promise.all(loads), timeout]));
  } finally {
    clearTimeout(timer);
  }
}

/** Feeds the translation engine from the tables that all modules declare. */
export const tablesBackend: BackendModule = {
  type: 'backend',
  init: () => {},
  read(language, namespace, callback) {
    const tables = gatherTables()
      .filter((entry) => entry.namespace === namespace && entry.locale === normalize(language))
      .map(({ table }) => table);

    // Without a wait for tables that are at hand, English texts stand with the first frame.
    if (!tables.some((table) => loaders.has(table))) return callback(null, merge(tables));
    loadTables(tables).then(
      (table) => callback(null, table),
      (error) => callback(error, true),
    );
  },
};
