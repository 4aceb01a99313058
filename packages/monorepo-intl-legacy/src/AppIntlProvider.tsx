import {
  appSharedRehydrated,
  localeSelector,
  type StateWithAppShared,
  setAppLocale,
} from '@frontend/app-core';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { useSelector, useStore } from 'react-redux';
import { announceLanguage } from './announceLanguage';
import { getLocaleToChangeTo, useEnabledLanguages } from './enabledLanguages';
import { useTranslation } from './texts/commonTexts';
import { translationEngine, translationService } from './translations/translationService';

const subscribe = (listener: () => void) => {
  translationEngine.on('initialized', listener);
  return () => translationEngine.off('initialized', listener);
};
const hasTranslations = () => Boolean(translationEngine.isInitialized);

interface AppIntlProviderProps {
  ipCountry?: string;
  kycCountry?: string;
  children: ReactNode;
}

/** Shows the app once its texts are there, in a language that the customer's country allows. */
export function AppIntlProvider({ ipCountry, kycCountry, children }: AppIntlProviderProps) {
  const store = useStore<StateWithAppShared>();
  const rehydrated = useSelector(appSharedRehydrated);
  const enabledLanguages = useEnabledLanguages({ ipCountry, kycCountry });
  const isReady = useSyncExternalStore(subscribe, hasTranslations, hasTranslations);

  useEffect(() => {
    // Later changes of the locale reach the engine through an effect of the shared slice.
    if (rehydrated) void translationService.initialize(localeSelector(store.getState()));
  }, [rehydrated, store]);

  useEffect(() => {
    if (!rehydrated) return;
    const locale = getLocaleToChangeTo(translationEngine.language ?? '', enabledLanguages);
    if (locale) store.dispatch(setAppLocale(locale));
  }, [rehydrated, enabledLanguages, store]);

  const { language } = useTranslation();
  useEffect(() => announceLanguage(language), [language]);

  return isReady ? children : null;
}
