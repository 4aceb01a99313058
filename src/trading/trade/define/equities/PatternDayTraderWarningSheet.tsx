/*
 * Warns about the pattern-day-trader rule before a buy or a sale goes on. The order arrives whole
 * as a route parameter: its trade type picks the body text, and the action passes the same object
 * on to Review unchanged.
 */
import { Warning } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRouteParams, useStackNavigation } from '../../../../base/navigation';
import { useTranslation } from '../texts';

export function PatternDayTraderWarningSheet() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { onAcknowledgeRouteParams: order } = useRouteParams<
    'PatternDayTraderWarningSheet',
    'Trade'
  >();
  return (
    <InfoSheet
      actions={[
        {
          text: t('EQUITIES.PDT_WARNING.CONTINUE'),
          onPress: () => navigation.navigate('Review', order),
        },
      ]}
      body={t(
        order.tradeType === 'buy'
          ? 'EQUITIES.PDT_WARNING.BODY_BUY'
          : 'EQUITIES.PDT_WARNING.BODY_SELL',
      )}
      icon={Warning}
      title={t('EQUITIES.PDT_WARNING.TITLE')}
      tone="warning"
    />
  );
}
