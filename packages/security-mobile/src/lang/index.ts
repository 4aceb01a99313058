import { onDemand } from '@frontend/monorepo-intl-legacy';
import en from './en';

/** The texts that the package's screens bring themselves. English loads with the app, the others when shown. */
export const securityMobileLanguages = {
  en,
  de: onDemand(() => import('./de')),
  es: onDemand(() => import('./es')),
  fr: onDemand(() => import('./fr')),
};
