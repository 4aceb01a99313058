/*
 * Offers the round buttons of the navigation bar: account, notifications and Orvax. Each looks up
 * its route first and renders nothing if there is none, so a bar can include them without
 * checking. They share one look, the full-rounded shape and a haptic tick on each press.
 */
import { ShapeThemeProvider } from '@frontend/design-system-core';
import { BellFilled, SparklesFilled, User } from '@frontend/design-system-icons';
import { DotBadge, IconButton, selectionAsync } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

import { useOptionalRoute } from '../../base/navigation';

import { useTranslation } from '../texts';

/**
 * Spread first in each button, so that a prop written after it can override it.
 */
const ROUND_BUTTON = { size: 'xs', emphasis: 'medium', tone: 'neutral' } as const;

/**
 * Starts the haptic and opens at once, without waiting for it to finish.
 */
const withHaptic = (open: () => void) => () => {
  void selectionAsync();
  open();
};

export const RoundedButtonWrapper = ({ children }: { children: ReactNode }) => (
  <ShapeThemeProvider theme="full-rounded">{children}</ShapeThemeProvider>
);

/** A visitor has no initials. What it opens leads to an account, too. */
export function VisitorAvatar() {
  const { t } = useTranslation();
  const openAccount = useOptionalRoute('VisitorAccount');
  if (!openAccount) return null;
  return (
    <RoundedButtonWrapper>
      <IconButton
        {...ROUND_BUTTON}
        accessibilityLabel={t('ACCOUNT.TITLE')}
        icon={User}
        onPress={withHaptic(() => openAccount(undefined))}
      />
    </RoundedButtonWrapper>
  );
}

/**
 * `hide` concerns the dot, not the bell. The label follows it, as a screen reader can't see the
 * dot: true gives the plain label, and false or nothing the one for unread notifications.
 */
export function DotBadgeBell({ hide }: { hide?: boolean }) {
  const { t } = useTranslation();
  // The hook returns a function that opens the route, or something falsy where the route can't be
  // reached.
  const openNotifications = useOptionalRoute('Notifications');
  if (!openNotifications) return null;
  return (
    <DotBadge hide={hide}>
      <RoundedButtonWrapper>
        <IconButton
          {...ROUND_BUTTON}
          accessibilityHint={t('ACCESSIBILITY.NAVBAR.BELL_HINT')}
          accessibilityLabel={t(
            hide ? 'ACCESSIBILITY.NAVBAR.BELL_LABEL' : 'ACCESSIBILITY.NAVBAR.BELL_UNREAD_LABEL',
          )}
          icon={BellFilled}
          proHasBlurBackground
          onPress={withHaptic(() => openNotifications(undefined))}
        />
      </RoundedButtonWrapper>
    </DotBadge>
  );
}

export function OrvaxIconButton() {
  const { t } = useTranslation();
  const openOrvax = useOptionalRoute('Orvax');
  if (!openOrvax) return null;
  return (
    <RoundedButtonWrapper>
      <IconButton
        {...ROUND_BUTTON}
        accessibilityLabel={t('ORVAX.ASK')}
        icon={SparklesFilled}
        onPress={withHaptic(() => openOrvax(undefined))}
      />
    </RoundedButtonWrapper>
  );
}
