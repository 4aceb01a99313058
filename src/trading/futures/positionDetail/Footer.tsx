import { useTap } from '@frontend/app-core';
import { Actions, Button, ButtonGroup } from '@frontend/design-system-ui-kit-mobile';
import type { FuturesInstrument } from '@frontend/futures-handlers';
import { useRootNavigation } from '../../../base/navigation';
import {
  type FuturesPosition,
  hasFuturesSessionEnded$,
  isRestrictedFromFutures$,
} from '../../../markets/futures';

import { useOpenTriggersForSymbol } from '../ledger/openOrders';
import { isCashoutDisabled$, isTradingDisabled$ } from '../status/statusStore';
import { useTranslation } from './texts';
import { useOpenOrder } from './useOpenOrder';

interface FooterProps {
  instrument: FuturesInstrument;
  position?: FuturesPosition;
  isLoading: boolean;
}

/** Opens a position in either direction, or ends or enlarges the one there is. */
export function Footer({ instrument, position, isLoading }: FooterProps) {
  const { t } = useTranslation();
  const openOrder = useOpenOrder(instrument);
  const navigation = useRootNavigation();
  const isTradingDisabled = useTap(isTradingDisabled$);
  const isCashoutDisabled = useTap(isCashoutDisabled$);
  const isRestricted = useTap(isRestrictedFromFutures$);
  // Without a session, nobody knows whether there is a position already.
  const isOutOfReach = useTap(hasFuturesSessionEnded$);
  const cannotOrder = isLoading || isTradingDisabled || isRestricted || isOutOfReach || !openOrder;
  // An order that adds to the position replaces its limits, so it begins with what they are.
  const limits = useOpenTriggersForSymbol(instrument.symbol);
  const button = { fullWidth: true, size: 'xxl' } as const;
  const buttons = position
    ? [
        <Button
          {...button}
          disabled={isCashoutDisabled}
          key="close"
          onPress={() =>
            navigation.navigate('FuturesClosePositionSheet', { ticker: instrument.symbol })
          }
          text={t('FUTURES.OPEN_POSITION.CLOSE')}
        />,
        <Button
          {...button}
          disabled={cannotOrder || limits.isLoading || limits.isUnknown}
          emphasis="medium"
          key="add"
          onPress={() => openOrder?.({ side: position.type })}
          text={t('FUTURES.OPEN_POSITION.ADD')}
        />,
      ]
    : [
        <Button
          {...button}
          disabled={cannotOrder}
          key="long"
          onPress={() => openOrder?.({ side: 'buy' })}
          text={t('FUTURES.OPEN_NEW_POSITION.LONG')}
          tone="positive"
        />,
        <Button
          {...button}
          disabled={cannotOrder}
          key="short"
          onPress={() => openOrder?.({ side: 'sell' })}
          text={t('FUTURES.OPEN_NEW_POSITION.SHORT')}
          tone="negative"
        />,
      ];
  return (
    <Actions>
      <ButtonGroup
        alignment="inline"
        buttons={buttons}
        gap={3}
        itemFlex={!position}
        spacingHorizontal={0}
        spacingVertical={0}
      />
    </Actions>
  );
}
