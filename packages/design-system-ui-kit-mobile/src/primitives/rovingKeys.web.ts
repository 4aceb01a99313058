import { isRightToLeft } from '@frontend/design-system-core';
import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { RovingRole } from './rovingKeys';

const STEPS: Partial<Record<string, number>> = {
  ArrowDown: 1,
  ArrowUp: -1,
  ArrowRight: 1,
  ArrowLeft: -1,
};

const SELECTORS: Record<RovingRole, string> = {
  tab: '[role="tab"]',
  radio: '[role="radio"]',
  menuitem: '[role^="menuitem"]',
};

/**
 * Arrow keys move between the choices inside the view, and choose at once except in a menu.
 * Only one choice of the group should be reached with the tab key: see `rovingTabIndex`.
 */
export function rovingKeys(role: RovingRole): ViewProps {
  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const step = STEPS[event.key];
    if (!step) return;
    const choices = [
      ...event.currentTarget.querySelectorAll<HTMLElement>(
        `${SELECTORS[role]}:not([aria-disabled="true"])`,
      ),
    ];
    const isMirrored = isRightToLeft() && /Left|Right/.test(event.key);
    const current = choices.indexOf(document.activeElement as HTMLElement);
    const next = choices.at((current + (isMirrored ? -step : step)) % choices.length);
    event.preventDefault();
    next?.focus();
    if (role !== 'menuitem') next?.click();
  };
  return { onKeyDown } as ViewProps;
}
