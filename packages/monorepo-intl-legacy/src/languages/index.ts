import { onDemand } from '../translations/tables';
import { countryLanguages } from './countries';
import en from './en';

/** A language is offered to customers once it has a table here. */
export const sharedLanguages = {
  en,
  'en-XPIRATE': onDemand(() => import('./en-XPIRATE')),
  de: onDemand(() => import('./de')),
  es: onDemand(() => import('./es')),
  fr: onDemand(() => import('./fr')),
  ...countryLanguages,
};
