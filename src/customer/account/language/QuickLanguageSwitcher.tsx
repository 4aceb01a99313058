/*
 * Shows the quick language switcher only when the feature flag offers it and the stored choice on
 * this device turns it on. The implementation sits behind a dynamic import, apart from this check.
 */
import { deferComponent } from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useStoredValue } from '@frontend/storage';
import { quickLanguageSwitcherEnabled$ } from './quickLanguageSwitcher';

const QuickLanguageSwitcherImpl = deferComponent(
  () => import('./QuickLanguageSwitcherImpl'),
  (module) => module.QuickLanguageSwitcherImpl,
);

export function QuickLanguageSwitcher() {
  const isOffered = useBooleanFlag('quickLanguageSwitcherEnabled');
  const [isChosen] = useStoredValue(quickLanguageSwitcherEnabled$);
  return isOffered && isChosen ? <QuickLanguageSwitcherImpl /> : null;
}
