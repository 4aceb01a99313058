/*
 * The navigation bar of the inbox, with its title and a settings button on the right.
 */
import { Settings } from '@frontend/design-system-icons';
import { IconButton, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { useTranslation } from '../texts';

export interface InboxHeaderProps {
  onBack: () => void;
  onSettingsPress: () => void;
  children?: ReactNode;
}

/**
 * `onSettingsPress` is taken out for the button; `onBack` and `children` go on to the bar through
 * the spread.
 */
export function InboxHeader({ onSettingsPress, ...props }: InboxHeaderProps) {
  const { t } = useTranslation();
  return (
    <Screen.NavBar
      {...props}
      headerRight={
        <IconButton
          accessibilityLabel={t('NOTIFICATIONS_THREADED.SETTINGS')}
          emphasis="low"
          icon={Settings}
          size="sm"
          tone="neutral"
          onPress={onSettingsPress}
        />
      }
      title={t('NOTIFICATIONS_THREADED.TITLE')}
    />
  );
}
