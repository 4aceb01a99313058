/*
 * Fills the screen with a request to update the app, offering the store for the consumer or the
 * pro edition and a way back.
 */
import { isConsumer } from '@frontend/design-system-core';
import { Portfolio, ProPortfolio } from '@frontend/design-system-mobile-illustrations';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { openStore } from '@frontend/linking';
import { PictureMessage, RewardsScreen } from '../components';
import { useRewardsNavigation } from '../navigation';
import { useTranslation } from './texts';

/**
 * `IncentiveDetailsGate` returns this in place of a plan's details when the version check is on
 * and the plan isn't supported. It therefore needs no props and knows nothing of the plan.
 */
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
      <PictureMessage
        illustration={isConsumer ? Portfolio : ProPortfolio}
        title={t('incentives.unsupportedAppVersion.title')}
        body={t('incentives.unsupportedAppVersion.body')}
      />
    </RewardsScreen>
  );
}
