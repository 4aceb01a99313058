/*
 * Puts texts, an icon and a press handler into the snoozable card and ties them to an entry of
 * `CONCRETE_CARDS`. The card key gives both the revision that goes with the snooze and the title
 * under which presses are tracked.
 */
import type { ReactElement } from 'react';
import { CardIcon, type CardIconName } from '../../../components/CardIcon';
import {
  DiscoverabilityCardWithSnooze,
  getDiscoverabilityCardTitle,
  useDiscoverabilityCardTracking,
} from '../card';
import { type CardKey, CONCRETE_CARDS } from '../concreteCards';
import { DISCOVERABILITY_CARD_ICON_SIZE } from '../constants';

export const DiscoverIcon = ({ name }: { name: CardIconName }) => (
  <CardIcon iconName={name} size={DISCOVERABILITY_CARD_ICON_SIZE} />
);

interface ProductCardProps {
  cardKey: CardKey;
  /**
   * A name is drawn at the shared icon size; an element keeps whatever size it has.
   */
  icon: CardIconName | ReactElement;
  title: string;
  description: string;
  onPress: () => unknown;
}

/** The frame of every concrete card: it can be snoozed, and reports its presses. */
export function ProductCard({ cardKey, icon, onPress, ...texts }: ProductCardProps) {
  const trackPress = useDiscoverabilityCardTracking(getDiscoverabilityCardTitle(cardKey));
  return (
    <DiscoverabilityCardWithSnooze
      {...texts}
      cardKey={cardKey}
      displayedIn="Home"
      icon={typeof icon === 'string' ? <DiscoverIcon name={icon} /> : icon}
      onPress={() => {
        // Tracking comes first, so a throw in `onPress` can't lose the press.
        trackPress();
        onPress();
      }}
      revision={CONCRETE_CARDS[cardKey].revision}
    />
  );
}
