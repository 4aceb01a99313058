/*
 * Draws a card whose words, icon and link come from the entry's content and not from the app's own
 * texts. `readSimpleCard` checks the loosely typed fields and yields either a complete card or
 * undefined, and the component draws only what passed. Snoozing and tracking both hang on the
 * entry's id.
 */
import type { DiscoverCardEntry } from '@frontend/explore-content';
import { isObject } from '@frontend/guards';
import { isAllowedContentLink, openUrlIfPossible } from '@frontend/linking';
import { isCardIconName } from '../../../components/CardIcon';
import { handleDeeplink } from '../../../customer/notifications';
import { CardSlot } from '../CardSlot';
import {
  DiscoverabilityCardWithSnooze,
  useDiscoverabilityCardTracking,
  useSnoozeDiscoverCard,
} from '../card';
import { useNewCmsActionsEnabled } from '../experiments';
import { DiscoverIcon } from './ProductCard';

/** Editors bring a card back by giving it a new key. */
export const SIMPLE_CARD_REVISION = 1;

/** Nothing for a card without a title, or whose link the app may not open. */
export function readSimpleCard({ title, description, icon, cta }: DiscoverCardEntry) {
  // `cta` may be absent or no object at all, and reading `link` from undefined would throw.
  const link = isObject(cta) ? cta.link : undefined;
  if (typeof title !== 'string' || typeof link !== 'string' || !isAllowedContentLink(link)) {
    return undefined;
  }
  // Only the title and the link can reject a card. A description that is no string is dropped, and
  // an unknown icon name becomes 'Sparkles'.
  return {
    title,
    link,
    description: typeof description === 'string' ? description : undefined,
    icon: isCardIconName(icon) ? icon : 'Sparkles',
  };
}

export function CmsSimpleCard({ id, content }: { id: string; content: DiscoverCardEntry }) {
  const { isHidden } = useSnoozeDiscoverCard(id, SIMPLE_CARD_REVISION);
  const trackPress = useDiscoverabilityCardTracking(id);
  // The older way leaves the app for a web page.
  const open = useNewCmsActionsEnabled() ? handleDeeplink : openUrlIfPossible;
  const card = readSimpleCard(content);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (isHidden || !card) return null;
  return (
    <CardSlot>
      <DiscoverabilityCardWithSnooze
        cardKey={id}
        description={card.description}
        displayedIn="Home"
        icon={<DiscoverIcon name={card.icon} />}
        onPress={() => {
          trackPress();
          void open(card.link);
        }}
        revision={SIMPLE_CARD_REVISION}
        title={card.title}
        trackingTitle={id}
      />
    </CardSlot>
  );
}
