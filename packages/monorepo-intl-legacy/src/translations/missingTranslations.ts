import { getLogger } from '@frontend/logger';

export type MissingKeyHandler = (
  languages: readonly string[],
  namespace: string,
  key: string,
  fallbackValue: string,
  updateMissing: boolean,
  options: object,
) => void;

const KEY = /^[a-zA-Z0-9_+-]+(\.[a-zA-Z0-9_+/-]+)+$/;
const logger = getLogger('missing-translations');

/** Plain sentences may serve as keys, and a caller may bring a text for a key that has none. */
export const logMissingTranslation: MissingKeyHandler = (
  lngs,
  ns,
  key,
  fallbackValue,
  updateMissing,
  options,
) => {
  if (fallbackValue !== key || !KEY.test(key)) return;
  logger.error(`Missing translation: ${key}`, {
    persist: true,
    extra: { lngs, ns, key, fallbackValue, updateMissing, options },
  });
};
