/*
 * Holds the bodies that the success screen can show, one for each kind of outcome or offer. The
 * simple ones share a centred row with an optional icon and fill translated sentences with values
 * from the trade. The auto-earn and trade assistant bodies connect their hooks to a card or
 * carousel instead. Hooks run before any early return, as React requires.
 */
import type { IconComponent, Tone } from '@frontend/design-system-core';
import { Clock, Earn, Repeat, Target } from '@frontend/design-system-icons';
import { Card, CircleIcon, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useHasPassed } from '@frontend/hooks';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useEarnApyPercent } from '../../../../markets/earnRates';
import { USDG } from '../../../../markets/markets';

import { intervalTextKey } from '../../define/schedule/params';
import { defineViewTexts } from '../../define/texts';
import { TradeAssistantCarousel } from '../../tradeAssistant/TradeAssistantCarousel';
import { isScheduled } from '../describeTrade';
import type { ProductsUpSellState } from '../ProductsUpSell/useProductsUpSellTradeSuccess';
import { AutoEarnUpSellCard } from '../successOffers/AutoEarnUpSellCard';
import { useAutoEarnTradeUpsell } from '../successOffers/useAutoEarnTradeUpsell';
import { useShowTradeAssistant } from '../successOffers/useShowTradeAssistant';
import type { TradeSuccessParams } from '../TradeSuccessParams';
import { Trans, useTranslation } from '../texts';
import { useTargetPriceText } from '../useTradeWords';

/**
 * Lets a long text wrap beside the icon; in React Native a child doesn't shrink by default and
 * would run out of the row.
 */
const SHRINKING = { flexShrink: 1 };
/**
 * Used as a template by Trans, which puts the marked part of the sentence inside it, so one
 * element can serve several placeholders.
 */
const PRIMARY = <Text tone="primary" />;

interface SuccessBodyProps {
  icon?: IconComponent;
  textTone?: Tone;
  children: ReactNode;
}

const SuccessBody = ({ icon, textTone = 'neutral', children }: SuccessBodyProps) => (
  <Layout align="center" gap={4} horizontal justify="center">
    {icon && <CircleIcon emphasis="low" icon={icon} size="md" tone="neutral" />}
    <Layout style={SHRINKING}>
      <Text tone={textTone} type="label1">
        {children}
      </Text>
    </Layout>
  </Layout>
);

export function PlainSuccessBody(trade: TradeSuccessParams) {
  const { t } = useTranslation();
  // Checked first, so a scheduled trade that also has loss protection shows only the queued text.
  if (isScheduled(trade))
    return <SuccessBody icon={Clock}>{t('PTL.SUCCESS.QUEUED_BODY')}</SuccessBody>;
  // For an ordinary trade this is false or undefined, and React renders nothing for either.
  return (
    trade.isLossProtectionTrade && (
      <SuccessBody>{t('PTL.SUCCESS.LOSS_PROTECTION_BODY')}</SuccessBody>
    )
  );
}

export function RecurringOrdersSuccessBody({ orderType }: Pick<TradeSuccessParams, 'orderType'>) {
  const { t } = defineViewTexts.useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date', { year: false });
  // A recurring order without a start date gets 0, the epoch, which lies in the past and so
  // selects the text for an order that starts now. Other order types get undefined.
  const startDateMs = orderType.type === 'recurring' ? (orderType.startDateMs ?? 0) : undefined;
  const startsNow = useHasPassed(startDateMs);
  // This can't move up to the top, because the hooks above must run for each order type. It also
  // narrows the type, so that the interval can be read below.
  if (orderType.type !== 'recurring') return null;
  return (
    <SuccessBody icon={Repeat}>
      <Trans
        components={{ Interval: PRIMARY, StartDate: PRIMARY }}
        i18nKey={startsNow ? 'PTL.SUCCESS.RECURRING_BODY_NOW' : 'PTL.SUCCESS.RECURRING_BODY'}
        values={{
          interval: t(intervalTextKey(orderType.interval)),
          date: formatDate(new Date(startDateMs ?? 0)),
        }}
      />
    </SuccessBody>
  );
}

export function CustomOrdersSuccessBody(trade: Parameters<typeof useTargetPriceText>[0]) {
  // The parameter type is borrowed from this hook, so the body asks for exactly what the price
  // text needs.
  const price = useTargetPriceText(trade);
  return (
    <SuccessBody icon={Target}>
      <Trans
        components={{ TargetPrice: PRIMARY }}
        i18nKey="PTL.SUCCESS.CUSTOM_BODY"
        values={{ price }}
      />
    </SuccessBody>
  );
}

export function TradeAssistantSuccessBody(trade: TradeSuccessParams) {
  // Spreading the amounts puts spend and receive at the top level, where the hook takes them.
  const shown = useShowTradeAssistant({ ...trade, ...trade.amounts });
  // What the hook returns is spread last, so it wins over a trade field of the same name.
  return <TradeAssistantCarousel {...trade} {...shown} />;
}

export function AutoConvertSuccessBody() {
  // While no rate is known, the sentence gets an empty text in place of undefined.
  const apr = useEarnApyPercent(USDG) ?? '';
  return (
    <SuccessBody>
      <Trans
        components={{ Rate: <Text tone="positive" /> }}
        i18nKey="PTL.SUCCESS.AUTO_CONVERT.BODY"
        values={{ apr }}
      />
    </SuccessBody>
  );
}

export function AutoEarnSuccessBody({
  trade,
  onDone,
}: {
  trade: TradeSuccessParams;
  onDone: () => void;
}) {
  const upsell = useAutoEarnTradeUpsell(trade);
  // Marked any earlier, the offer could take itself away while it is being read.
  const markSeen = useEffectEvent(upsell.markNewAutoEarnTradeUpsellLastSeen);
  // The empty dependency list means the cleanup runs when the body is unmounted and not on
  // re-renders. The effect event lets that cleanup call the callback of the latest render, not the
  // one from the first.
  useEffect(() => () => markSeen(), []);
  return <AutoEarnUpSellCard {...upsell} asset={trade.amounts.receive.asset} onDone={onDone} />;
}

export function AutoEarnSelectBody(upSell: ProductsUpSellState) {
  // The default matters for the recurring variant, whose state leaves the flag out: the disclaimer
  // is hidden only by an explicit false.
  const { autoEarnSelected, setAutoEarnSelected, isDisclaimerVisible = true } = upSell;
  const { t } = useTranslation();
  // The switch only records the choice in the shared up-sell state. Enrolment begins later, when
  // the continue button calls navigateToNextScreen.
  return (
    <Layout gap={3}>
      <Card>
        <ListItem
          icon={<ListItem.CircleIcon icon={Earn} tone="positive" />}
          verticalPaddingSize="none"
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel>
              {t('PTL.SUCCESS.AUTO_EARN.TURN_ON')}
            </ListItem.LeftPrimaryLabel>
            <ListItem.SecondaryLabel wrap>
              {t('PTL.SUCCESS.AUTO_EARN.BODY')}
            </ListItem.SecondaryLabel>
          </ListItem.Left>
          <ListItem.Switch
            accessibilityLabel={t('PTL.SUCCESS.AUTO_EARN.TURN_ON')}
            onChange={() => setAutoEarnSelected(!autoEarnSelected)}
            selected={autoEarnSelected}
          />
        </ListItem>
      </Card>
      {isDisclaimerVisible && (
        <Text textAlign="center" tone="neutral" type="body3">
          {t('PTL.SUCCESS.AUTO_EARN.DISCLAIMER')}
        </Text>
      )}
    </Layout>
  );
}
