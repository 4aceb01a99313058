/*
 * Draws one row of the long-press panel, with texts built from the action's name. The watchlist
 * row differs: its title follows the favourite state, and an animated star takes the place of the
 * given icon. Each row passes its own name to `onPress`, so one handler can serve them all.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { memo } from 'react';
import { ActionRow } from '../ActionRow';
import { useTranslation } from '../texts';
import type { ActionName } from './actions';
import { AnimatedStarButton } from './star/AnimatedStarButton';

interface LongPressRowProps {
  name: ActionName;
  context?: string;
  icon: IconComponent;
  disabled?: boolean;
  isFavourite: boolean;
  onPress: (name: ActionName) => void;
}

export const LongPressRow = memo(function LongPressRow({
  name,
  context,
  icon,
  disabled,
  isFavourite,
  onPress,
}: LongPressRowProps) {
  const { t } = useTranslation();
  // Only the watchlist row uses this. A favourite offers its removal, so the title key becomes
  // `ACTION_PANEL.WATCHLIST_REMOVE.TITLE`.
  const watchlistKey = isFavourite ? 'WATCHLIST_REMOVE' : 'WATCHLIST_ADD';
  const title = t(`ACTION_PANEL.${name === 'WATCHLIST' ? watchlistKey : name}.TITLE`, { context });
  return (
    <ActionRow
      accessibilityHint={`Tap to start a ${name} order`}
      accessibilityLabel={`${name}, ${title}`}
      disabled={disabled}
      icon={name === 'WATCHLIST' ? <AnimatedStarButton active={isFavourite} /> : icon}
      onPress={() => onPress(name)}
      title={title}
    />
  );
});
