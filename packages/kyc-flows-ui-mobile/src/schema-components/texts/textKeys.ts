import { firstExistingKey, type TextOptions } from '@frontend/kyc-flows';
import { loadedTexts } from '@frontend/monorepo-intl-legacy';
import '../../texts';
import { translationDelegator } from './translationDelegator';

export interface TextTables {
  exists: (key: string) => boolean;
}

/** The key as the tables have it: a colon stands for a dot, and braces or "kycFlows" may be left out. */
export function sanitizei18nKey(key: string, i18n: TextTables = loadedTexts): string {
  const dotted = key.replace(/^\{(.*)\}$/, '$1').replaceAll(':', '.');
  return firstExistingKey([key, dotted, `kycFlows.${dotted}`], i18n.exists) ?? dotted;
}

/** What of a flow's context can stand in a text. */
export const toTextValues = (context: object = {}): TextOptions =>
  Object.fromEntries(
    Object.entries(context).filter(([, value]) => ['string', 'number'].includes(typeof value)),
  );

/** The text of a key in any of its spellings; what is no key shows as written. */
export function translateText(text: string, context?: object): string {
  const key = sanitizei18nKey(text);
  return loadedTexts.exists(key) ? loadedTexts.t(key, toTextValues(context)) : text;
}

/** The key of a name's text under the form's prefix, with the first ending that the tables have. */
export function findFormKey(
  name: string,
  endings: readonly string[],
  i18n: TextTables = loadedTexts,
) {
  const key = translationDelegator.getFormValueKey(name);
  return firstExistingKey(
    endings.map((ending) => key + ending),
    i18n.exists,
  );
}

export const getOwnName = (path: string) => path.slice(path.lastIndexOf('.') + 1);

const LABEL_ENDINGS = ['.label', '.title', ''];

export const findLabelKey = (name: string, i18n?: TextTables) =>
  findFormKey(name, LABEL_ENDINGS, i18n) ?? findFormKey(getOwnName(name), LABEL_ENDINGS, i18n);

/** "source_of_funds" reads "Source of funds". */
export const spellOut = (name: string) =>
  name.replaceAll('_', ' ').replace(/^./, (first) => first.toUpperCase());

export function extractFieldLabel({ i18n, name }: { i18n?: TextTables; name: string }): string {
  const key = findLabelKey(name, i18n);
  return key ? loadedTexts.t(key) : spellOut(getOwnName(name));
}

/** The stem of a flow's own texts: that of its step where the tables have one, else its name. */
export function getTranslationKey(i18n: TextTables, flow: { name: string; title: string }): string {
  const hasTexts = (stem: string) =>
    i18n.exists(`${stem}.Header`) || i18n.exists(`kycFlows.${stem}.Header`);
  return firstExistingKey([`${flow.name}.${flow.title}`, flow.title], hasTexts) ?? flow.name;
}
