import { TextThemeProvider } from '@frontend/design-system-core';
import { Beast } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  ButtonGroup,
  Layout,
  PlainScreen,
  Text,
  TransparentVideo,
} from '@frontend/design-system-ui-kit-mobile';
import { newestVersion } from './newestVersion';
import { useTranslation } from './texts';

/** Stands in the place of all screens while this version no longer works. */
export function ForceStoreUpdate() {
  const { t } = useTranslation();
  const cta = (
    <Button
      key="cta"
      fullWidth
      size="xl"
      text={t('UPGRADE_PANEL.BUTTON', { context: newestVersion.context })}
      tone="brand"
      onPress={() => void newestVersion.open()}
    />
  );
  return (
    <PlainScreen
      footer={<ButtonGroup buttons={[cta]} spacingHorizontal={5} />}
      hasSafeArea
      scrollable
      testID="ForceStoreUpdate"
    >
      <PlainScreen.CentredBody>
        <Layout align="center" gap={4} spacingHorizontal={10}>
          <TransparentVideo height={100} source={Beast} width={100} />
          <Layout accessibilityRole="alert" gap={2}>
            <TextThemeProvider theme="trade-fe">
              <Text textAlign="center" type="heading4">
                {t('UPGRADE_PANEL.TITLE')}
              </Text>
            </TextThemeProvider>
            <Text textAlign="center" tone="neutral" type="body1">
              {t('UPGRADE_PANEL.SUBTITLE')}
            </Text>
          </Layout>
        </Layout>
      </PlainScreen.CentredBody>
    </PlainScreen>
  );
}
