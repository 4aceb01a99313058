export { AccountScreen } from './AccountScreen';
export { LanguageDisclaimerSheet } from './language/LanguageDisclaimer';
export { LanguagePreferenceSync } from './language/LanguagePreferenceSync';
export { LanguageScreen } from './language/LanguageScreen';
