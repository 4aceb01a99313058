/*
 * Draws the rows from which the price of an alert is chosen. An `OptionCard` turns a percentage or
 * a fixed price into a trigger price at the precision of the pair, follows the live price as it
 * moves, and hands over a finished input when pressed. A `CustomPriceCard` only reports the press,
 * since its price is still to be chosen.
 */
import { useTap } from '@frontend/app-core';
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { Badge, Container, ListItem, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import {
  limitSignificantDigits,
  usePercentFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { type ReactNode, useState } from 'react';
import { useAssetPriceInfoObservable } from '../../markets';
import { usePrecision } from '../../priceTarget';

import { useTranslation } from '../texts';
import { calculateTriggerPrice, type PriceAlertInput } from '../trigger';

const Frame = ({ children }: { children: ReactNode }) => (
  <Container horizontalPaddingSize="md" verticalPaddingSize="none">
    {children}
  </Container>
);

interface OptionCardProps {
  asset: string;
  quote: string;
  /** A ratio: 0.05 is five per cent above the live price. */
  percentage?: number;
  /** In place of a percentage. */
  price?: string;
  /** Says what is special about this price. */
  note?: string;
  /**
   * True for all cards while one of them saves; each card remembers for itself whether it was the
   * one pressed.
   */
  isPending: boolean;
  onPress: (input: PriceAlertInput) => void;
}

export function OptionCard({ asset, quote, note, isPending, onPress, ...option }: OptionCardProps) {
  // Zero stands for a price that isn't known yet; the row is then disabled and its price left
  // blank.
  const livePrice = useTap(useAssetPriceInfoObservable(asset, quote))?.last ?? 0;
  const { minDecimals, maxDecimals } = usePrecision(quote, livePrice);
  const format = usePriceFormatter(quote);
  const formatPercent = usePercentFormatter({ decimals: 'none', sign: 'exceptZero' });
  const [isPressed, setIsPressed] = useState(false);
  // Takes the spinner away once saving has ended. Setting state during the render makes React
  // render again at once, before the old state is shown. It relies on `isPending` being true by
  // the first render after a press, or the mark would be gone immediately.
  if (isPressed && !isPending) setIsPressed(false);

  // A fixed price wins over a percentage. The result is one string that goes both to the label and
  // into the alert, so the two can't drift apart while the live price moves.
  const trigger = limitSignificantDigits(
    new Decimal(option.price ?? calculateTriggerPrice(livePrice, option.percentage ?? 0)).toFixed(
      maxDecimals,
    ),
    minDecimals,
  );
  // For a fixed price the distance is worked out backwards: 210 at a live price of 200 is 210 /
  // 200 - 1 = 0.05. Without a live price it is 0, which avoids a division by zero.
  const percentage = option.percentage ?? (livePrice > 0 ? Number(trigger) / livePrice - 1 : 0);
  // Decides the direction of the alert as well as the look of the badge. A distance of exactly
  // zero doesn't count as rising and is sent as `le`.
  const rises = percentage > 0;
  function press() {
    setIsPressed(true);
    onPress({ asset, quote, predicate: rises ? 'ge' : 'le', price: trigger });
  }

  return (
    <Frame>
      <ListItem
        disabled={livePrice <= 0 || (isPending && !isPressed)}
        verticalPaddingSize="sm"
        onPress={press}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>
            {livePrice > 0 ? format(trigger) : ''}
          </ListItem.LeftPrimaryLabel>
          {note && <ListItem.SecondaryLabel>{note}</ListItem.SecondaryLabel>}
        </ListItem.Left>
        <ListItem.Right>
          {isPressed ? (
            <LoadingSpinner size="sm" />
          ) : (
            <Badge
              emphasis="low"
              iconLeft={rises ? ArrowTopRight : ArrowDownRight}
              size="md"
              text={formatPercent(percentage)}
              tone={rises ? 'positive' : 'negative'}
            />
          )}
        </ListItem.Right>
      </ListItem>
    </Frame>
  );
}

export function CustomPriceCard({
  onPress,
  disabled,
}: {
  onPress: () => void;
  disabled?: boolean;
}) {
  const { t } = useTranslation();
  return (
    <Frame>
      <ListItem disabled={disabled} showNavigationHint verticalPaddingSize="sm" onPress={onPress}>
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>
            {t('NOTIFICATIONS.PRICE_ALERTS.SET_TARGET_PRICE')}
          </ListItem.LeftPrimaryLabel>
        </ListItem.Left>
      </ListItem>
    </Frame>
  );
}
