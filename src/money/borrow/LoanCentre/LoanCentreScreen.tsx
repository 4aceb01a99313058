/*
 * Builds the loan centre from one set of data that goes to both the scrolling body and the footer.
 * The state in it picks the body: placeholders, an error, a notice of ineligibility, an
 * introduction or the running loans. The footer follows the same state, but has buttons only for
 * the last two. Repaying starts with the loan that is due nearest, whether it is opened from the
 * margin call card or from the footer.
 */
import { BackHistory, InfoCircle } from '@frontend/design-system-icons';
import {
  Actions,
  Button,
  Card,
  FailureMessage,
  IconButton,
  IncompleteMessage,
  Layout,
  MainAction,
  Screen,
  Skeleton,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import { useRootNavigation } from '../../../base/navigation';
import { useLocalizedFunding } from '../../funding';

import { findNearestDueLoan } from '../dueDates';
import { HeroCard } from './HeroCard';
import { Introduction } from './Introduction';
import { LoanRow } from './LoanRow';
import { MarginCallCard } from './MarginCallCard';
import { MarginFirstUse } from './MarginFirstUse';
import { LoanCentreErrorState, LoanCentreIneligibleState } from './states';
import { useTranslation } from './texts';
import { type LoanCentreData, useLoanCentreData } from './useLoanCentreData';

/**
 * Both the scroll container and the layout inside it get this style, because the inner one can
 * only fill the height that the outer one has taken.
 */
const GROWING = { flexGrow: 1 };
/**
 * One tall block and two low ones stand in for the page. They are made once, outside the
 * components, so the style objects stay the same between renders.
 */
const PLACEHOLDERS = [220, 72, 72].map((height) => ({ height, borderRadius: 16 }));

/**
 * The loan is picked while rendering, and the returned function only opens it. With no loan to
 * pick, pressing does nothing.
 */
function useOpenRepayment({ loans }: LoanCentreData) {
  const navigation = useRootNavigation();
  const loanId = findNearestDueLoan(loans, useNow())?.loan_id;
  return () => loanId && navigation.navigate('LoanRepay', { loanId });
}

/**
 * The health status counts only if the margins are known. If they aren't, the hero card gives way
 * to a failure message and no margin call appears, but the list of loans is still shown below.
 */
function ActiveLoans(data: LoanCentreData) {
  const { t } = useTranslation();
  const { loans, borrowAsset, health, areMarginsKnown } = data;
  const openRepayment = useOpenRepayment(data);
  const now = useNow();
  // There may be no function for starting a deposit, so the card's handler calls it only if it
  // exists.
  const { startLocalizedFunding } = useLocalizedFunding();
  return (
    <Layout gap={5}>
      {areMarginsKnown && health.status !== 'healthy' && (
        <MarginCallCard
          borrowAsset={borrowAsset}
          loanTermDays={findNearestDueLoan(loans, now)?.period_days}
          onAddMoney={() => startLocalizedFunding?.()}
          onRepay={openRepayment}
        />
      )}
      {areMarginsKnown ? (
        <HeroCard {...data} />
      ) : (
        <FailureMessage body={t('LOAN_CENTRE.HEALTH.FAILED')} onRetry={data.refetch} />
      )}
      <MarginFirstUse />
      <Layout gap={3}>
        <Text accessibilityRole="header" type="heading6">
          {t('LOAN_CENTRE.LOANS.TITLE')}
        </Text>
        {data.isIncomplete && <IncompleteMessage onRetry={data.refetch} />}
        <Card paddingSize="none">
          {loans.map((loan) => (
            <LoanRow key={loan.loan_id} loan={loan} />
          ))}
        </Card>
      </Layout>
    </Layout>
  );
}

/**
 * The blocks have no text of their own, so the group is announced as progress under the screen's
 * title.
 */
const Placeholders = () => {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityLabel={t('LOAN_CENTRE.TITLE')}
      accessibilityRole="progressbar"
      gap={5}
      testID="LoanCentreLoading"
    >
      {PLACEHOLDERS.map((style, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
        <Skeleton key={index} style={style} />
      ))}
    </Layout>
  );
};

/**
 * There is no default case, so a state that is added to the data needs its own case here, or the
 * body stays blank.
 */
function Body(data: LoanCentreData) {
  switch (data.state) {
    case 'loading':
      return <Placeholders />;
    case 'error':
      return <LoanCentreErrorState onRetry={data.refetch} />;
    case 'ineligible':
      return <LoanCentreIneligibleState />;
    case 'empty':
      return <Introduction {...data} />;
    case 'active':
      return <ActiveLoans {...data} />;
  }
}

/**
 * The hooks come before the tests on the state, which keeps their order the same when the data
 * moves from loading to active.
 */
function Footer(data: LoanCentreData) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const openRepayment = useOpenRepayment(data);
  const { startLocalizedFunding } = useLocalizedFunding();
  // No collateral is named here, unlike on the card of an asset's page, so the flow works with the
  // held collateral.
  const borrow = () => navigation.navigate('BorrowFlow');
  const { state, canBorrowMore } = data;
  // A customer who owes nothing gets one button: to borrow, or, if that isn't possible yet, to add
  // money. The second is disabled while there is no way to start a deposit.
  if (state === 'empty') {
    return (
      <Actions>
        {canBorrowMore ? (
          <MainAction onPress={borrow} text={t('LOAN_CENTRE.BORROW')} />
        ) : (
          <MainAction
            disabled={!startLocalizedFunding}
            onPress={startLocalizedFunding}
            text={t('LOAN_CENTRE.MARGIN_CALL.ADD_MONEY')}
          />
        )}
      </Actions>
    );
  }
  // Loading, errors and ineligibility have no footer.
  if (state !== 'active') return null;
  // Repaying gets high emphasis when it stands alone, and medium when the button for borrowing
  // more is beside it.
  return (
    <Actions>
      <Layout gap={3} horizontal>
        <Layout grow shrink>
          <Button
            emphasis={canBorrowMore ? 'medium' : 'high'}
            fullWidth
            onPress={openRepayment}
            size="xxl"
            text={t('LOAN_CENTRE.REPAY_LOAN')}
          />
        </Layout>
        {canBorrowMore && (
          <Layout grow>
            <Button onPress={borrow} size="xxl" text={t('LOAN_CENTRE.BORROW_MORE')} />
          </Layout>
        )}
      </Layout>
    </Actions>
  );
}

export function LoanCentreScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // This is read once for the whole screen, so the body and the footer can't show different
  // states.
  const data = useLoanCentreData();
  return (
    <Screen
      footer={<Footer {...data} />}
      header={
        <Screen.NavBar
          headerRight={
            <Layout gap={4} horizontal>
              <IconButton
                accessibilityLabel={t('LOAN_CENTRE.HISTORY')}
                icon={BackHistory}
                onPress={() => navigation.navigate('LoanHistory')}
                tone="primary"
              />
              <IconButton
                accessibilityLabel={t('LOAN_CENTRE.ABOUT')}
                icon={InfoCircle}
                onPress={() => navigation.navigate('BorrowFaqSheet')}
                tone="primary"
              />
            </Layout>
          }
          onBack={navigation.goBack}
          title={t('LOAN_CENTRE.TITLE')}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="LoanCentre"
    >
      <Screen.ScrollView contentContainerStyle={GROWING}>
        <Layout spacingVertical={4} style={GROWING}>
          <Body {...data} />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
