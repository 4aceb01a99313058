/*
 * Draws the star that marks an asset as a favourite, as a header button or as a bare icon. It
 * keeps no state: the caller owns `active` and must change it in `onPress`.
 */
import { Star, StarFilled } from '@frontend/design-system-icons';
import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { HeaderButton } from './HeaderButton';

interface FavoriteIconButtonProps {
  active: boolean;
  onPress: () => void;
  /** A bare star, for where a button would be too heavy. */
  alternate?: boolean;
}

export function FavoriteIconButton({ active, onPress, alternate }: FavoriteIconButtonProps) {
  const { t } = useTranslation();
  // The label names what a press will do, so an active star reads REMOVE.
  const accessibilityLabel = t(`ASSET_DETAIL.WATCHLIST.${active ? 'REMOVE' : 'ADD'}`);
  const Icon = active ? StarFilled : Star;
  if (!alternate) {
    return <HeaderButton accessibilityLabel={accessibilityLabel} icon={Icon} onPress={onPress} />;
  }
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      hitSlop={12}
      onPress={onPress}
    >
      <Icon size="sm" tone={active ? 'warning' : 'neutral'} />
    </Touchable>
  );
}
