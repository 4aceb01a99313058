import { onDemand } from '@frontend/monorepo-intl-legacy';
import en from './en';

/** The texts of the app's own screens. English loads with the app, the others when shown. */
export const appLanguages = {
  en,
  de: onDemand(() => import('./de')),
  es: onDemand(() => import('./es')),
  fr: onDemand(() => import('./fr')),
};
