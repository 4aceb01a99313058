/*
 * Turns an item written by editors into a card, choosing between the two ways it can lead
 * somewhere: an id that the app carries out, or an address.
 */
import { useRootNavigation } from '../../../base/navigation';
import { CardIcon, isCardIconName } from '../../../components/CardIcon';
import { useContentLink } from '../../explore';

import { handleCmsLink, useIsCmsLinkKnown } from '../handleCmsLink';
import { type CardVariantProps, ICON_SIZE } from './appCards';
import { MoreCard } from './MoreCard';

/** A card that editors write: it leads to an address, or to what an id stands for. */
export interface ContentCardItem {
  _key: string;
  title?: string;
  description?: string;
  icon?: string;
  link?: string;
  link_id?: string;
}

/** Nothing while it would lead nowhere. */
export function ContentCard({ item, variant }: CardVariantProps & { item: ContentCardItem }) {
  const navigation = useRootNavigation();
  const { _key, title, description, icon, link, link_id: linkId } = item;
  const follow = useContentLink(link);
  const isKnown = useIsCmsLinkKnown(linkId);
  const carryOut = linkId && isKnown ? () => handleCmsLink(linkId, navigation) : undefined;
  // A known id wins over the address. With an unknown id, the address is what remains.
  const onPress = carryOut ?? follow;
  // Comes after all hooks, so their order holds. Returning here also keeps the card out of its
  // section's count, since no `MoreCard` mounts.
  if (!title || !onPress) return null;
  return (
    <MoreCard
      actionType={linkId?.startsWith('open') ? 'external' : 'internal'}
      description={description}
      icon={<CardIcon iconName={isCardIconName(icon) ? icon : 'Sparkles'} size={ICON_SIZE} />}
      onPress={onPress}
      title={title}
      trackingId={_key}
      variant={variant}
    />
  );
}
