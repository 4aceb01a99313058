/*
 * Shows a passed challenge and offers the one next step that fits the account. The footer tries
 * three cases in order: open a funded account that exists, start verification, or activate.
 * Opening and activating both end by writing an account id to chosenPropAccount, which PropsScreen
 * reads to decide what is shown.
 */
import {
  Actions,
  ErrorNotice,
  Layout,
  MainAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { useActivateAccount } from '@frontend/props-trading';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { useVerificationEntry } from '../../../customer/account';
import { chosenPropAccount } from '../accounts/chosenAccount';
import { useTranslation } from '../texts';
import { ChallengeResult } from './ChallengeResult';
import { type BackNavigation, PropsNavBar } from './PropsNavBar';

interface PropsChallengePassedScreenProps {
  navigation: BackNavigation;
  account: PropAccount;
}

/**
 * The order of the branches matters: an account that already has a funded one must not offer
 * verification or a second activation.
 */
function Activation({ account }: Pick<PropsChallengePassedScreenProps, 'account'>) {
  const { t } = useTranslation();
  const { open: verify } = useVerificationEntry();
  const activation = useActivateAccount();
  const { account_id: accountId, funded_account_id: fundedId } = account;
  // Activation can still be refused for missing verification when no entry to it was offered
  // above, so that refusal gets its own wording.
  const needsVerification = getApiErrorCode(activation.error) === 'verification_required';
  // Worked out on each render, but handed to the notice only once the mutation has failed.
  const failure = t(needsVerification ? 'PROPS.PASSED.UNVERIFIED' : 'PROPS.PASSED.FAILURE');
  if (fundedId) {
    return (
      <MainAction
        onPress={() => chosenPropAccount.set(fundedId)}
        text={t('PROPS.PASSED.OPEN_FUNDED')}
      />
    );
  }
  if (verify) {
    return <MainAction onPress={() => verify()} text={t('PROPS.PASSED.VERIFY')} />;
  }
  return (
    <>
      <ErrorNotice text={activation.isError ? failureText(activation.error, failure) : undefined} />
      <MainAction
        loading={activation.isPending}
        onPress={() =>
          activation.mutate(accountId, {
            // The response carries the id of the account to show next. Until the polled list
            // contains that id, PropsScreen stays with the passed challenge.
            onSuccess: ({ account_id }) => chosenPropAccount.set(account_id),
          })
        }
        text={t('PROPS.PASSED.ACTIVATE')}
      />
    </>
  );
}

export const PropsChallengePassedScreen = ({
  navigation,
  account,
}: PropsChallengePassedScreenProps) => (
  <Screen
    footer={
      <Actions>
        <Activation account={account} />
      </Actions>
    }
    header={<PropsNavBar account={account} navigation={navigation} />}
    testID="PropsChallengePassedScreen"
    tone="primary"
  >
    <Layout gap={2} spacingHorizontal={6} spacingTop={8}>
      <Text accessibilityRole="header" type="heading3">
        Challenge Passed
      </Text>
      <Text tone="neutral" type="body1">
        Congratulations! Complete verification to activate your funded account.
      </Text>
      <ChallengeResult account={account} />
    </Layout>
  </Screen>
);
