import { setAppLocale } from '@frontend/app-core';
import { getLocaleByLangTag, splitLocale } from '@frontend/monorepo-intl-legacy';
import {
  accountPreferencesLoadedSelector,
  accountPreferencesSelector,
  extractAccountPreferencesValue,
  type StateWithUserAccount,
  updateAccountPreferences,
} from '@frontend/monorepo-user-account-legacy';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { languageChosen, useSelectLanguage } from './useSelectLanguage';

const PREFERENCE = 'global.language';

const storedLanguageSelector = (state: StateWithUserAccount) =>
  extractAccountPreferencesValue<string>(accountPreferencesSelector(state), PREFERENCE);

/**
 * A customer who comes in gets the language chosen on any device, if this app offers it. From then
 * on the account follows the app, so that a save that fails never switches the language back.
 */
export function LanguagePreferenceSync() {
  const dispatch = useDispatch();
  const isLoaded = useSelector(accountPreferencesLoadedSelector);
  const tag = useSelector(storedLanguageSelector);
  const { selectedLanguage, availableLanguages } = useSelectLanguage();
  const spoken = selectedLanguage?.phraseCode;
  const hasCompared = useRef(false);
  const hasChosen = useRef(false);
  // A choice may be made before the account’s settings are there, and is newer than they are.
  languageChosen.useEvent(() => {
    hasCompared.current = true;
    hasChosen.current = true;
  });

  const bringIntoLine = useEffectEvent((language: string) => {
    const isArriving = !hasCompared.current;
    hasCompared.current = true;
    // Other apps may store a language without its region, which asks for none.
    if (isArriving && tag === splitLocale(language).language) return;
    const stored = tag && getLocaleByLangTag(tag);
    // Once a region has been chosen, the account has to name it.
    if ((hasChosen.current ? tag : stored) === language) return;
    if (!isArriving || !stored) dispatch(updateAccountPreferences({ [PREFERENCE]: language }));
    else if (availableLanguages.some(({ phraseCode }) => phraseCode === stored)) {
      dispatch(setAppLocale(stored));
    }
  });

  useEffect(() => {
    if (isLoaded && spoken) bringIntoLine(spoken);
  }, [isLoaded, spoken]);

  return null;
}
