/*
 * Draws the tester row that turns the quick language switcher on or off. It flips the stored value
 * that QuickLanguageSwitcher reads, so both follow the same state.
 */
import { Globe } from '@frontend/design-system-icons';
import { useStoredValue } from '@frontend/storage';
import { FlagSwitchListItem } from '../preferences/FlagSwitchListItem';
import { quickLanguageSwitcherEnabled$ } from './quickLanguageSwitcher';

export const QuickLanguageSwitchPreferenceListItem = () => (
  <FlagSwitchListItem
    flag="quickLanguageSwitcherEnabled"
    icon={Globe}
    label="Quick language switch"
    selected={useStoredValue(quickLanguageSwitcherEnabled$)[0]}
    onChange={() => quickLanguageSwitcherEnabled$.set((isEnabled) => !isEnabled)}
  />
);
