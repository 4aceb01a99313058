import {
  appSharedRehydrated,
  localeSelector,
  type StateWithAppShared,
  setAppLocale,
} from '@frontend/app-core';
import type { Store } from '@reduxjs/toolkit';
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

/**
 * Loads the texts once the stored language is known. The provider sees to it, but an app that does
 * so before its first render has them by then.
 */
export function startTexts(store: Pick<Store<StateWithAppShared>, 'getState' | 'subscribe'>) {
  const start = () => {
    if (!appSharedRehydrated(store.getState())) return;
    stopWaiting();
    const locale = localeSelector(store.getState());
    // Later changes of the locale reach the engine through an effect of the shared slice.
    if (locale !== translationEngine.language) void translationService.initialize(locale);
  };
  const stopWaiting = store.subscribe(start);
  start();
  return stopWaiting;
}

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

  useEffect(() => startTexts(store), [store]);

  useEffect(() => {
    if (!rehydrated) return;
    const locale = getLocaleToChangeTo(translationEngine.language ?? '', enabledLanguages);
    if (locale) store.dispatch(setAppLocale(locale));
  }, [rehydrated, enabledLanguages, store]);

  const { language } = useTranslation();
  useEffect(() => announceLanguage(language), [language]);

  return isReady ? children : null;
}
