/*
 * Renders a full-screen message that the asset is unavailable, without any form; the navigation
 * bar's close button goes back one step.
 */
import { Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../navigation';
import { useTranslation } from './texts';

export function UnavailableDefineView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />}>
      <StateMessage size="screen" title={t('PTL.INPUT.ERRORS.ASSET_UNAVAILABLE')} />
    </Screen>
  );
}
