/*
 * Shows a bottom sheet with one or more share cards and sends the chosen one out as a picture.
 * Each card is wrapped in a slot that catches the handle its component exposes and reports it up,
 * so the sheet holds a map from card id to handle. The page of the carousel picks the card, and
 * the button works only while that card has a handle. Pressing it runs `share` under a mutex: the
 * handle supplies view, message and analytics values, `sendPicture` does the sending, and the
 * outcome decides between tracking, closing the sheet and showing a toast.
 */
import { Share } from '@frontend/design-system-icons';
import {
  BottomSheet,
  Button,
  Carousel,
  Layout,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import {
  ITEM_OFFSET_NUM,
  type ShareComponentHandle,
  SIDE_SPACING_NUM,
  useShareCardWidth,
} from '@frontend/rewards-core';
import { type ComponentType, type Ref, useEffect, useState } from 'react';
import { useRootNavigation } from '../../base/navigation';
import type { ShareCardProps } from './cards/ShareCard';
import { useSendPicture } from './sending/useSendPicture';
import { t as toastText, useTranslation } from './texts';
import {
  trackNativeShareSheetDismissed,
  trackNativeShareSheetDisplayed,
  trackNativeShareSheetSuccess,
  trackShareSheetDisplayed,
} from './tracking';

export interface ShareCardEntry<Subject> {
  /**
   * Must be unique within a sheet: it is the React key as well as the key under which the handle
   * is stored.
   */
  id: string;
  component: ComponentType<ShareCardProps & Subject>;
}

interface ShareSheetProps<Subject> {
  cards: readonly ShareCardEntry<Subject>[];
  /** What the cards are about. */
  subject: Subject;
  /** The same for analytics, and for the picture's name. */
  shareContent: string;
  shareSource: string;
  shareType: string;
}

interface SlotProps<Subject> {
  card: ShareCardEntry<Subject>;
  cardWidth: number;
  subject: Subject;
  onReady: (id: string, handle: ShareComponentHandle | null) => void;
}

/** Tells the sheet once its card can be shared. */
function CardSlot<Subject>({ card, cardWidth, subject, onReady }: SlotProps<Subject>) {
  // Kept in state, not in a ref, so that the arrival of a handle renders the slot again and sets
  // off the effect below.
  const [handle, setHandle] = useState<ShareComponentHandle | null>(null);
  const Card = card.component;
  useEffect(() => onReady(card.id, handle), [card.id, handle, onReady]);
  // The subject is spread first, so a field of its own called `cardWidth` or `ref` could not
  // displace the sheet's.
  return <Card {...subject} cardWidth={cardWidth} ref={setHandle as Ref<ShareComponentHandle>} />;
}

export function ShareSheet<Subject>(props: ShareSheetProps<Subject>) {
  const { cards, subject, shareContent, shareSource, shareType } = props;
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const sendPicture = useSendPicture();
  const { withMutex, isExecuting } = useAsyncMutex();
  const cardWidth = useShareCardWidth({ itemsLen: cards.length });
  // With `page` at 2 and the list cut to two cards, `cards[2]` is undefined and the first card is
  // shared.
  const [page, setPage] = useState(0);
  const [handles, setHandles] = useState<Record<string, ShareComponentHandle | null>>({});
  // Created once by the state initializer, so its identity never changes. A new function on each
  // render would rerun the effect in every slot, which sets state here and renders again without
  // end.
  const [onReady] = useState(() => (id: string, handle: ShareComponentHandle | null) => {
    // Several slots may report in one go, so each builds on the latest map; spreading a captured
    // one would lose the others' handles.
    setHandles((known) => ({ ...known, [id]: handle }));
  });
  // Of several cards, the one shown may have gone.
  const chosen = handles[(cards[page] ?? cards[0])?.id ?? ''];

  // `void` keeps the tracker's result from being taken by React as a cleanup function.
  useEffect(
    () => void trackShareSheetDisplayed({ shareContent, shareSource, shareType }),
    [shareContent, shareSource, shareType],
  );

  async function share(card: ShareComponentHandle): Promise<void> {
    const view = card.getShareViewShot();
    if (!view) return;
    const type = card.getShareType();
    const shared = { asset: shareContent, value: card.getShareValue(), shareType: type };
    // Sent before the picture is, so a failed attempt has this event but neither of the two that
    // follow.
    trackNativeShareSheetDisplayed(shared);
    try {
      const { wasShared, activityType } = await sendPicture({
        view,
        name: `Vorlan-${shareContent}`,
        message: card.getShareMessage(),
      });
      // A dismissal leaves the sheet open, so the customer can try again or pick another card.
      if (!wasShared) return void trackNativeShareSheetDismissed(type);
      trackNativeShareSheetSuccess({ ...shared, activityType });
      // Sending takes time, and the customer may have moved on meanwhile; going back then would
      // close some other screen.
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      getLogger('share').warn('A card could not be shared', { error });
      ToastService.show({ text: toastText('SHARE.FAILED'), tone: 'negative' });
    }
  }

  const slots = cards.map((card) => (
    <CardSlot key={card.id} {...{ card, cardWidth, subject, onReady }} />
  ));
  return (
    <BottomSheet accessibilityLabel={t('SHARE.TITLE')} isScreensPanel scrollable>
      <Layout gap={5} spacingTop={4}>
        {slots.length > 1 ? (
          <Carousel
            gap={ITEM_OFFSET_NUM}
            onPageChange={setPage}
            pageWidth={cardWidth}
            spacingHorizontal={SIDE_SPACING_NUM}
          >
            {slots}
          </Carousel>
        ) : (
          <Layout align="center">{slots}</Layout>
        )}
        <Layout spacingHorizontal={5}>
          <Button
            disabled={!chosen}
            iconStart={Share}
            loading={isExecuting}
            onPress={() => chosen && void withMutex(() => share(chosen))}
            size="xxl"
            text={chosen?.getShareButtonLabel?.() ?? t('SHARE.BUTTON')}
          />
        </Layout>
      </Layout>
    </BottomSheet>
  );
}
