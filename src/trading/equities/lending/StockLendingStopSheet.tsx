/*
 * Asks the customer to confirm the end of stock lending, then switches it off and goes back to the
 * page below.
 */
import { Stocks } from '@frontend/design-system-mobile-illustrations';
import { ErrorNotice, InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';
import { useSetStockLending } from './useSetStockLending';

export function StockLendingStopSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { set, isSetting, failure } = useSetStockLending();
  async function stop() {
    // The sheet goes away here only after a successful switch. Closing it on the press would take
    // the failure text away with it.
    if (await set(false)) navigation.goBack();
  }
  return (
    <InfoSheet
      actions={[
        {
          keepsOpen: true,
          loading: isSetting,
          onPress: () => void stop(),
          text: t('STOCK_LENDING.STOP.CONFIRM'),
          tone: 'negative',
        },
      ]}
      body={t('STOCK_LENDING.STOP.BODY')}
      illustration={Stocks}
      title={t('STOCK_LENDING.STOP.TITLE')}
    >
      <ErrorNotice text={failure} />
    </InfoSheet>
  );
}
