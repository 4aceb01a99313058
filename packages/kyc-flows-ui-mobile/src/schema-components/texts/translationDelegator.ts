// The texts that every form falls back on, which are asked for by their keys alone.
import '../../texts';
import { firstExistingKey, type TranslationDelegator } from '@frontend/kyc-flows';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';

const { t, exists, getLanguage } = loadedTexts;

const getFormPrefix = (key: string) =>
  key.startsWith('country:') || key.startsWith('account:Occupations:') ? '' : 'kycFlows.Form.';

/** Turns the names in a schema into text keys. Guards read only a name's first colon as a dot. */
export function createTranslationDelegator({
  everyColon,
}: {
  everyColon: boolean;
}): TranslationDelegator {
  const getFormValueKey = (key: string) =>
    getFormPrefix(key) + key.replace(everyColon ? /:/g : ':', '.');
  const getFieldErrorKey = (key: string, error: string) => `${getFormValueKey(key)}.${error}`;
  const getValue: TranslationDelegator['getValue'] = (key, options) =>
    exists(key) ? t(key, options) : key;
  return {
    exists,
    getLanguage,
    getValue,
    getFormValueKey,
    getFormValue: (key, options) => getValue(getFormValueKey(key), options),
    getFieldErrorMessageExist: (key, error) => exists(getFieldErrorKey(key, error)),
    getFormError(key, error, options) {
      const keys = [getFieldErrorKey(key, error), `${getFormPrefix(key)}ErrorMessage.${error}`];
      return t(firstExistingKey(keys, exists) ?? `general.Form.${error}`, options);
    },
  };
}

export const translationDelegator = createTranslationDelegator({ everyColon: true });
