import type { CardFormLabels } from './texts';

interface FormAddress {
  auth: string;
  isDarkTheme: boolean;
  translations: CardFormLabels;
  vaultURL: string;
}

/** Of the vault's form. The vault decodes the labels once more than the query. */
export function getIframeSrc({ auth, isDarkTheme, translations, vaultURL }: FormAddress): string {
  const query = new URLSearchParams({ auth });
  if (isDarkTheme) query.append('theme', 'dark');
  query.append('translations', encodeURIComponent(JSON.stringify(translations)));
  return `${vaultURL}/vault/v1/iframes?${query}`;
}
