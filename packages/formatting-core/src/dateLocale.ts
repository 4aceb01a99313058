import type { Locale } from 'date-fns';
import { de } from 'date-fns/locale/de';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';

// Apart from the package's index: these words are not for the start.

/** For the functions of date-fns that write words; English for a language that the app lacks. */
export const getDateFnsLocale = (language: string): Locale =>
  [de, es, fr].find(({ code }) => language.startsWith(code)) ?? enUS;
