/*
 * Maps the route names to their components; feature.ts imports this map on demand.
 */
import { AccountScreen } from './AccountScreen';
import { LanguageDisclaimerSheet } from './language/LanguageDisclaimer';
import { LanguageScreen } from './language/LanguageScreen';

export const screens = {
  Account: AccountScreen,
  Language: LanguageScreen,
  LanguageDisclaimerSheet,
};
