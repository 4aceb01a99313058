/*
 * Stores per device whether the quick switcher is on, off by default.
 */
import { defineStoredValue } from '@frontend/storage';

export const quickLanguageSwitcherEnabled$ = defineStoredValue('quick-language-switcher-enabled', {
  default: false,
  owner: 'device',
});
