/*
 * Fills the screen with a notice that the app must be updated, and a single button that opens the
 * store listing. It offers no way to close or skip, so whoever renders it decides when it goes.
 */
import { Beast } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  ButtonGroup,
  Layout,
  PlainScreen,
  Text,
  TransparentVideo,
} from '@frontend/design-system-ui-kit-mobile';
import { openStore } from '@frontend/linking';
import { useTranslation } from './texts';

/** Stands in the place of all screens while only the store has a version that still works. */
export function ForceStoreUpdate() {
  const { t } = useTranslation();
  // The key is needed because the button is handed to `ButtonGroup` inside an array. The result of
  // `openStore` is dropped, so a failure to open the store shows nothing here.
  const cta = (
    <Button
      key="cta"
      fullWidth
      size="xl"
      text={t('UPGRADE_PANEL.BUTTON')}
      tone="brand"
      onPress={() => void openStore('vorlan-consumer')}
    />
  );
  return (
    <PlainScreen footer={<ButtonGroup buttons={[cta]} />} hasSafeArea testID="ForceStoreUpdate">
      <Layout align="center" flex gap={4} justify="center" spacingHorizontal={10}>
        <TransparentVideo height={100} source={Beast} width={100} />
        <Layout accessibilityRole="alert" gap={2}>
          <Text textAlign="center" type="heading4">
            {t('UPGRADE_PANEL.TITLE')}
          </Text>
          <Text textAlign="center" type="body1">
            {t('UPGRADE_PANEL.SUBTITLE')}
          </Text>
        </Layout>
      </Layout>
    </PlainScreen>
  );
}
