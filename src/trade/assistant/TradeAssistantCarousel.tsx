/*
 * Offers to set a take profit or a stop loss right after a buy. The caller decides which of the
 * two are offered, and each becomes a card. A press closes the current sheet by way of closeThen,
 * and the callback records the event and opens the assistant with the order's reference and
 * amounts.
 */
import { LineChartUp, ShieldTick } from '@frontend/design-system-icons';
import { Card, Carousel, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { openRoute, useCloseThen } from '../../navigation';
import type { TradeSuccessParams } from '../success/TradeSuccessParams';
import type { TradeAssistantOrderType } from './options';
import { useTranslation } from './texts';

const ICONS = { tp: LineChartUp, sl: ShieldTick };

interface TradeAssistantCarouselProps
  extends Pick<TradeSuccessParams, 'amounts' | 'flowId' | 'refId'> {
  showTakeProfit: boolean;
  showStopLoss: boolean;
}

/** The way from a buy's success sheet to the assistant. */
export function TradeAssistantCarousel({
  refId,
  flowId,
  amounts,
  showTakeProfit,
  showStopLoss,
}: TradeAssistantCarouselProps) {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const { asset } = amounts.receive;
  const isShown = { tp: showTakeProfit, sl: showStopLoss };
  // The order of this list is the order of the cards, so the take profit comes first when both are
  // offered.
  const offered = (['tp', 'sl'] as const).filter((orderType) => isShown[orderType]);
  // The assistant is given the reference and both amounts, so nothing is offered without them.
  // Number turns an empty text into 0 and an unreadable one into NaN, and both end here, as does
  // '0'.
  if (!refId || !Number(amounts.spend.amount) || !Number(amounts.receive.amount)) return null;

  const open = (orderType: TradeAssistantOrderType) =>
    closeThen(() => {
      // flowId ties the event to the purchase it came from.
      trackingPlan.tradeAssistantOpened({ flowId, orderType, asset });
      openRoute('Trade', { screen: 'TradeAssistant', params: { orderType, refId, amounts } });
    });
  return (
    <Carousel gap={3} testID="TradeAssistantCarousel">
      {offered.map((orderType) => (
        <Card key={orderType} paddingSize="md" onPress={() => open(orderType)}>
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
