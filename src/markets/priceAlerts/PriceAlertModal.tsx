/*
 * Introduces price alerts with a picture, a title and a short text, then sends the customer on to
 * pick an asset. The button in the footer opens `Search` in its `priceAlerts` variant and passes
 * `HomeTabs` as `navigateOnClose`, the parameter that `PriceAlertCreationView` reads as its
 * destination. Nothing is loaded or saved here, so the screen keeps no state and takes no route
 * parameters.
 */
import { TargetPrice } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, Layout, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { useTranslation } from './texts';

export function PriceAlertModal() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      footer={
        <Button
          emphasis="high"
          size="xxl"
          spacing={5}
          text={t('SMART_LIST.PRICE_ALERT_CTA')}
          onPress={() =>
            navigation.navigate('Search', { variant: 'priceAlerts', navigateOnClose: 'HomeTabs' })
          }
        />
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={7}
    >
      <Screen.ScrollView bounces={false}>
        <Layout align="center" gap={4} spacingTop={10}>
          <Illustration source={TargetPrice} width={177} />
          <Text accessibilityRole="header" spacingTop={5} textAlign="center" type="heading3">
            {t('SMART_LIST.PRICE_ALERT.TITLE')}
          </Text>
          <Text textAlign="center" tone="neutral" type="body1">
            {t('SMART_LIST.PRICE_ALERT.BODY')}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
