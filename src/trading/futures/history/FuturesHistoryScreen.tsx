/*
 * Shows the futures history under a bar that leads back. A ticker in the route narrows it to one
 * contract; opened without params, it passes none and the list covers all of them.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { FuturesLedgerList } from './FuturesLedgerList';
import { useTranslation } from './texts';

export function FuturesHistoryScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { ticker } = useRouteParams<'FuturesHistory'>() ?? {};
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('FUTURES.HISTORY.TITLE')} />}
      scrollable
      testID="FuturesHistoryScreen"
    >
      <FuturesLedgerList contract={ticker} />
    </Screen>
  );
}
