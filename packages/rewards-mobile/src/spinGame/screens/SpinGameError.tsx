/*
 * Closes the game with an explanation when its outcome cannot be shown. SpinGameScreen renders it
 * for a spin that failed or whose state stayed unknown, and before the launch when no history
 * could be loaded.
 */
import { WarningExclMark } from '@frontend/design-system-mobile-illustrations';
import { Button, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsNavigation } from '../../navigation';
import { SkyScreen } from '../SkyScreen';
import { useTranslation } from '../texts';

/** What was won is in the balance, even where the app could not find out. */
export function SpinGameError() {
  const { t } = useTranslation();
  // There is no second try from here: the footer button leaves the route, and a new attempt starts
  // by entering the game again.
  const { goBack } = useRewardsNavigation();
  return (
    <SkyScreen footer={<Button emphasis="high" onPress={goBack} size="xxl" text="Close" />}>
      <Layout style={{ height: 48 }} />
      <Layout align="center" flex gap={4} justify="center" spacingHorizontal={6}>
        <Layout align="center" justify="center" style={{ width: 250, height: 250 }}>
          <Illustration source={WarningExclMark} width={192} />
        </Layout>
        <Text accessibilityRole="header" textAlign="center" type="heading3">
          {t('spinGame.error.title')}
        </Text>
        <Text textAlign="center" tone="neutral" type="body1">
          {t('spinGame.error.bodyDetails')}
        </Text>
      </Layout>
    </SkyScreen>
  );
}
