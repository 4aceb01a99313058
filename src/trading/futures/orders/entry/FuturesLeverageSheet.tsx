/*
 * Lists the leverages at which the drafted instrument can be ordered and marks the one now chosen.
 * Instrument and choice come from the shared order draft; listLeverages narrows its fixed steps by
 * the instrument's margin levels and by the customer's own maximum. A press writes the choice to
 * the futuresOrders store and goes back, so other screens learn of it from the draft and not from
 * a navigation result.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../../base/navigation';
import { useGetMaxLeverage } from '../../useGetMaxLeverage';
import { futuresOrders } from '../futuresOrders';
import { getMaxLossValues } from '../limits/limitValues';
import { useActiveInstrument, usePartialOrderForm } from '../payment/orderForm';
import { useTranslation } from '../texts';
import { listLeverages } from './leverages';

/** How many times the stake the position is, and how little room that leaves the price. */
export function FuturesLeverageSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const instrument = useActiveInstrument();
  const { leverage: selected } = usePartialOrderForm();
  // Without an instrument listLeverages works as for one that tells no levels, and a highest of 0
  // gives way to DEFAULT_LEVERAGE, so there is at least one row.
  const highest = useGetMaxLeverage({ instrument: instrument ?? undefined });
  // A row shows the last of getMaxLossValues, a percentage, without its sign: −45 would go in as
  // 0.45. An empty list counts as 0.
  const formatPercent = usePercentFormatter({ sign: 'never' });
  const choose = (leverage: number) => {
    futuresOrders.actions.selectLeverage(leverage);
    navigation.goBack();
  };
  return (
    <BottomSheet isScreensPanel scrollable title={t('FUTURES.LEVERAGE.TITLE')}>
      <Layout gap={2} spacingHorizontal={BOTTOM_SHEET_SPACING} testID="FuturesLeverageSheet">
        <Text tone="neutral" type="body2">
          {t('FUTURES.LEVERAGE.BODY')}
        </Text>
        {listLeverages(instrument, highest).map((leverage) => (
          <ListItem
            key={leverage}
            accessible
            onPress={() => choose(leverage)}
            selected={leverage === selected}
            testID={`Leverage-${leverage}`}
          >
            <ListItem.Left>
              <ListItem.LeftPrimaryLabel>
                {t('FUTURES.LEVERAGE.TIMES', { leverage })}
              </ListItem.LeftPrimaryLabel>
              <ListItem.SecondaryLabel>
                {t('FUTURES.LEVERAGE.WIDEST_LOSS', {
                  move: formatPercent(
                    Math.abs(getMaxLossValues(leverage).at(-1)?.value ?? 0) / 100,
                  ),
                })}
              </ListItem.SecondaryLabel>
            </ListItem.Left>
          </ListItem>
        ))}
      </Layout>
    </BottomSheet>
  );
}
