import { isConsumer } from '@frontend/design-system-core';
import { Portfolio, ProPortfolio } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { openStore } from '@frontend/linking';
import { RewardsScreen } from '../components';
import { useRewardsNavigation } from '../navigation';
import { useTranslation } from './texts';

export function UnsupportedAppVersion() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return (
    <RewardsScreen
      footer={
        <Layout spacingVertical={4}>
          <Button
            onPress={() => void openStore(isConsumer ? 'vorlan-consumer' : 'vorlan-pro')}
            size="xxl"
            text={t('incentives.unsupportedAppVersion.button')}
          />
        </Layout>
      }
      hasSafeArea
      header={<RewardsScreen.NavBar onBack={goBack} />}
    >
      <Layout align="center" flex gap={4} justify="center" spacingHorizontal={6}>
        <Illustration source={isConsumer ? Portfolio : ProPortfolio} width={192} />
        <Text accessibilityRole="header" textAlign="center" type="heading3">
          {t('incentives.unsupportedAppVersion.title')}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t('incentives.unsupportedAppVersion.body')}
        </Text>
      </Layout>
    </RewardsScreen>
  );
}
