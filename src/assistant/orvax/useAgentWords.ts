import { hasText, useTranslation } from './texts';

/**
 * In the customer's language, what the agent says in English whoever asks: how a trade went, what pays.
 * What a projection says of its own comes through here too, since an item doesn't follow the language.
 */
export function useAgentWords() {
  const { t } = useTranslation();
  return (words: string): string => {
    const key = `ORVAX_CHAT.WORDS.${words.toLowerCase()}`;
    if (hasText(key)) return t(key);
    const asset = / Balance$/.test(words) && words.replace(/ Balance$/, '');
    return asset ? t('ORVAX_CHAT.WORDS.ASSET_BALANCE', { asset }) : words;
  };
}
