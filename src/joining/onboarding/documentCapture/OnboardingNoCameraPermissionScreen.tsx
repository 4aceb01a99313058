/*
 * Tells the customer that the camera is blocked and offers two ways on: the settings or the
 * previous screen. `screens.tsx` registers it as the package's view for a missing permission. What
 * the first button does depends on the platform, since `openAppSettings` has a variant for the web
 * that shows an alert.
 */
import { Camera } from '@frontend/design-system-icons';
import {
  Button,
  ButtonGroup,
  CircleIcon,
  InfoContent,
  Layout,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { openAppSettings } from './openAppSettings';
import { useTranslation } from './texts';

export function OnboardingNoCameraPermissionScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // `as const` keeps `'xl'` and `'primary'` as literal types; as plain strings they wouldn't fit
  // props that accept a fixed set of values.
  const look = { fullWidth: true, size: 'xl', tone: 'primary' } as const;
  const buttons = [
    <Button
      key="settings"
      {...look}
      onPress={openAppSettings}
      text={t('CAMERA.MISSING_PERMISSION.SETTINGS')}
    />,
    <Button
      key="deny"
      {...look}
      emphasis="medium"
      onPress={() => navigation.goBack()}
      text={t('CAMERA.MISSING_PERMISSION.DENY')}
    />,
  ];
  return (
    <Screen footer={<ButtonGroup buttons={buttons} />} tone="neutral">
      <Layout flex justify="center" spacingHorizontal={9}>
        <InfoContent
          align="center"
          body={t('CAMERA.MISSING_PERMISSION.TEXT')}
          decoration={<CircleIcon emphasis="low" icon={Camera} size="xl" />}
          title={t('CAMERA.MISSING_PERMISSION.TITLE')}
        />
      </Layout>
    </Screen>
  );
}
