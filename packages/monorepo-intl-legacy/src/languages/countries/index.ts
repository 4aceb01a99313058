import { inNamespace, onDemand } from '../../translations/tables';
import countryNames from './en';

export { countryNames };

export const COUNTRIES_NAMESPACE = 'countries';

export const countryLanguages = inNamespace(COUNTRIES_NAMESPACE, {
  en: countryNames,
  de: onDemand(() => import('./de')),
  es: onDemand(() => import('./es')),
  fr: onDemand(() => import('./fr')),
});
