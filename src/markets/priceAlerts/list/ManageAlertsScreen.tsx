/*
 * Gives the list of alerts a screen of its own, with a title and a way back. The scrolling list
 * and the footer come from `ManageAlertsContent`, so the screen adds neither.
 */
import { Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { ManageAlertsContent } from './ManageAlertsContent';

export function ManageAlertsScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      header={
        <Screen.NavBar title={t('NOTIFICATIONS.PRICE_ALERTS.TITLE')} onBack={navigation.goBack} />
      }
      spacingHorizontal={5}
      testID="ManageAlertsScreen"
    >
      <ManageAlertsContent />
    </Screen>
  );
}
