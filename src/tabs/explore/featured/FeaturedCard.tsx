import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { BaseFeaturedItem, type BaseFeaturedItemProps } from './BaseFeaturedItem';

interface FeaturedCardProps extends BaseFeaturedItemProps {
  onPress?: () => void;
}

/** A card that is pressed as a whole, if it leads anywhere. */
export const FeaturedCard = ({ onPress, ...card }: FeaturedCardProps) =>
  onPress ? (
    <Touchable activeOpacity={1} activeScale={0.97} onPress={onPress}>
      <BaseFeaturedItem {...card} />
    </Touchable>
  ) : (
    <BaseFeaturedItem {...card} />
  );
