/*
 * Shows a message with icon, title and text when there are no notifications or alerts to list, or
 * when loading failed. `PANELS` gives each variant its look and its part of the text keys.
 */
import { Bell, Warning } from '@frontend/design-system-icons';
import { StateMessage, type StateMessageProps } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

export const Variant = { ERROR: 'error', EMPTY: 'empty', NO_ALERTS: 'no-alerts' } as const;

const PANELS = {
  [Variant.ERROR]: { icon: Warning, tone: 'warning', texts: 'ERROR' },
  [Variant.EMPTY]: { icon: Bell, tone: 'neutral', texts: 'EMPTY' },
  [Variant.NO_ALERTS]: { icon: Bell, tone: 'neutral', texts: 'NO_ALERTS' },
} as const;

interface InfoContainerProps extends Pick<StateMessageProps, 'action'> {
  variant: keyof typeof PANELS;
}

export function InfoContainer({ variant, action }: InfoContainerProps) {
  const { t } = useTranslation();
  // What remains besides `texts` is the icon and the tone, which `mark` takes.
  const { texts, ...mark } = PANELS[variant];
  return (
    <StateMessage
      action={action}
      body={t(`NOTIFICATIONS.${texts}.SUBTITLE`)}
      grow
      mark={mark}
      spacingVertical={9}
      title={t(`NOTIFICATIONS.${texts}.TITLE`)}
    />
  );
}
