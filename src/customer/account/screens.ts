/*
 * Gathers the account area's screens by route name, along with its store effects. The keys are the
 * names that navigation.navigate is called with, such as Language or NumberFormatSheet, so
 * renaming one means changing its callers too.
 */
import {
  NotificationPermissionPromoDialog,
  PreferenceCenterStack,
} from '@frontend/monorepo-preference-center-legacy';
import { LanguageDisclaimerSheet } from './language/LanguageDisclaimer';
import { LanguageScreen } from './language/LanguageScreen';
import { AppPreferencesScreen } from './preferences/AppPreferencesScreen';
import { DisplayCurrencySheet } from './preferences/DisplayCurrencySheet';
import { NumberFormatSheet } from './preferences/NumberFormatSheet';
import { tellRefusedSetting$ } from './preferences/settingRefused';

export const screens = {
  DisplayCurrencySheet,
  Language: LanguageScreen,
  LanguageDisclaimerSheet,
  NotificationPermissionPromo: NotificationPermissionPromoDialog,
  NumberFormatSheet,
  PreferenceCenter: PreferenceCenterStack,
  Preferences: AppPreferencesScreen,
};

/**
 * Kept apart from the screens: this one listens to store actions and shows a toast.
 */
export const effects = [tellRefusedSetting$];
