/*
 * Shows a notice in place of a list of notifications, in one of three variants. The variant picks
 * a row of `PANELS`, which settles the icon, the tone and the text keys; children go inside the
 * block.
 */
import { Bell, Warning } from '@frontend/design-system-icons';
import { StateBlock } from '@frontend/notifications-threaded';
import type { ReactNode } from 'react';
import { useTranslation } from '../texts';

export const Variant = { ERROR: 'error', EMPTY: 'empty', NO_ALERTS: 'no-alerts' } as const;

const PANELS = {
  [Variant.ERROR]: { icon: Warning, tone: 'warning', texts: 'ERROR' },
  [Variant.EMPTY]: { icon: Bell, tone: 'neutral', texts: 'EMPTY' },
  [Variant.NO_ALERTS]: { icon: Bell, tone: 'neutral', texts: 'NO_ALERTS' },
} as const;

export function InfoContainer({
  variant,
  children,
}: {
  /**
   * Derived from the table, so a new variant needs its row there before callers can pass it.
   */
  variant: keyof typeof PANELS;
  children?: ReactNode;
}) {
  const { t } = useTranslation();
  // `texts` is split off so that only icon and tone are spread onto the block. For 'no-alerts' it
  // yields the key `NOTIFICATIONS.NO_ALERTS.TITLE`.
  const { texts, ...look } = PANELS[variant];
  return (
    <StateBlock
      {...look}
      subtitle={t(`NOTIFICATIONS.${texts}.SUBTITLE`)}
      title={t(`NOTIFICATIONS.${texts}.TITLE`)}
    >
      {children}
    </StateBlock>
  );
}
