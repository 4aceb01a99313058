import { onDemand } from '@frontend/monorepo-intl-legacy';
import en from './en';

export const rewardsMobileLanguages = {
  en,
  de: onDemand(() => import('./de')),
  es: onDemand(() => import('./es')),
  fr: onDemand(() => import('./fr')),
};
