/*
 * Shows the end of a lost challenge: a fixed heading and explanation, the account's result, and
 * one button towards a new attempt. The account comes in as a prop and is handed on to the bar and
 * to the result. Nothing is fetched or stored here, so a refreshed account reaches this screen
 * through its parent.
 */
import { Actions, Layout, MainAction, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';
import { ChallengeResult } from './ChallengeResult';
import { type BackNavigation, PropsNavBar } from './PropsNavBar';

interface PropsChallengeFailedScreenProps {
  navigation: BackNavigation;
  account: PropAccount;
}

export function PropsChallengeFailedScreen({
  navigation,
  account,
}: PropsChallengeFailedScreenProps) {
  const { t } = useTranslation();
  // The passed navigation serves just the bar's way back; the plans sheet is opened through the
  // root navigation.
  const root = useRootNavigation();
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            onPress={() => root.navigate('PropsPlansSheet')}
            text={t('PROPS.ACCOUNT.START_ANOTHER')}
          />
        </Actions>
      }
      header={<PropsNavBar account={account} navigation={navigation} />}
      testID="PropsChallengeFailedScreen"
      tone="primary"
    >
      <Layout gap={2} spacingHorizontal={6} spacingTop={8}>
        <Text accessibilityRole="header" type="heading3">
          Challenge Failed
        </Text>
        <Text tone="neutral" type="body1">
          Your challenge has ended. You can purchase a new challenge to try again.
        </Text>
        <ChallengeResult account={account} />
      </Layout>
    </Screen>
  );
}
