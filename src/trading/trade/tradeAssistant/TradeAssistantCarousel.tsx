/*
 * Shows a card for each order that getAssistantEntries lists for a buy. Pressing one closes the
 * current screen and then runs the entry's open, which tracks the event and goes to the assistant.
 * With no entries the carousel is still rendered, just without cards.
 */
import { LineChartUp, ShieldTick } from '@frontend/design-system-icons';
import { Card, Carousel, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useCloseThen } from '../../../base/navigation';
import { getAssistantEntries, type TradeAssistantOffer } from './entries';
import { useTranslation } from './texts';

/**
 * Looked up by order type, so a type added to the entries needs an icon here.
 */
const ICONS = { tp: LineChartUp, sl: ShieldTick };

/** The way from a buy's success sheet to the assistant. */
export function TradeAssistantCarousel(offer: TradeAssistantOffer) {
  const { t } = useTranslation();
  // Makes opening wait for the close, so the assistant isn't opened over a sheet that is still
  // there.
  const closeThen = useCloseThen();
  const { asset } = offer.amounts.receive;
  return (
    <Carousel gap={3} testID="TradeAssistantCarousel">
      {getAssistantEntries(offer).map(({ orderType, open }) => (
        <Card key={orderType} paddingSize="md" onPress={() => closeThen(open)}>
          <ListItem
            icon={<ListItem.CircleIcon icon={ICONS[orderType]} tone="brand" />}
            showNavigationHint
            verticalPaddingSize="none"
          >
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel>
                {t(`PTL.TRADE_ASSISTANT.${orderType}.OFFER`)}
              </ListItem.LeftPrimaryLabel>
              <ListItem.SecondaryLabel wrap>
                {t(`PTL.TRADE_ASSISTANT.${orderType}.OFFER_BODY`, { asset })}
              </ListItem.SecondaryLabel>
            </ListItem.Left>
          </ListItem>
        </Card>
      ))}
    </Carousel>
  );
}
