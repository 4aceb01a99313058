/*
 * Offers long and short when there is no position, and close and add when there is one. Orders go
 * through the function from useOpenOrder, while closing opens a sheet of its own. The two paths
 * are blocked by different conditions. A contract that takes no new position leaves just the close
 * button, or no footer at all.
 */
import { useTap } from '@frontend/app-core';
import { Actions, Button, ButtonGroup } from '@frontend/design-system-ui-kit-mobile';
import type { FuturesInstrument } from '@frontend/futures-handlers';
import { useRootNavigation } from '../../../base/navigation';
import { type FuturesPosition, isRestrictedFromFutures$ } from '../../../markets/futures';

import { useOpenTriggersForSymbol } from '../ledger/openOrders';
import { isCashoutDisabled$, isContractPaused$ } from '../status/statusStore';
import { useTranslation } from './texts';
import { useOpenOrder } from './useOpenOrder';

interface FooterProps {
  instrument: FuturesInstrument;
  position?: FuturesPosition;
  isLoading: boolean;
  /** The contract takes no new position. */
  hasLeft: boolean;
}

/** Opens a position in either direction, or ends or enlarges the one there is. */
export function Footer({ instrument, position, isLoading, hasLeft }: FooterProps) {
  const { t } = useTranslation();
  // May be missing, which disables the order buttons; the optional calls below cover the same
  // case.
  const openOrder = useOpenOrder(instrument);
  const navigation = useRootNavigation();
  const isPaused = useTap(isContractPaused$(instrument.symbol));
  const isCashoutDisabled = useTap(isCashoutDisabled$);
  const isRestricted = useTap(isRestrictedFromFutures$);
  // Holds for long, short and add, but not for close: a paused contract or a restricted customer
  // does not disable the way out of a position.
  const cannotOrder = isLoading || isPaused || isRestricted || !openOrder;
  // An order that adds to the position replaces its limits, so it begins with what they are.
  const limits = useOpenTriggersForSymbol(instrument.symbol);
  // The const assertion keeps the size as the literal 'xxl' instead of a plain string, which the
  // button's type would refuse.
  const button = { fullWidth: true, size: 'xxl' } as const;
  // Stands after the hooks, as they must run in the same order on every render.
  if (hasLeft && !position) return null;
  // Adding passes the position's own type as the side, so the order enlarges it rather than
  // working against it. It also waits for the current limits to be loaded and known. The buttons
  // are an array, so each needs its key.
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
        hasLeft ? null : (
          <Button
            {...button}
            disabled={cannotOrder || limits.isLoading || limits.isUnknown}
            emphasis="medium"
            key="add"
            onPress={() => openOrder?.({ side: position.type })}
            text={t('FUTURES.OPEN_POSITION.ADD')}
          />
        ),
      ].filter((each) => each !== null)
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
  // Long and short share the width equally through itemFlex; close and add do not get it.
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
