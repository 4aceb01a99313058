import { Screen, UnknownOutcome } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent } from 'react';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { SuccessSheet } from '../../../trading/trade';

import { useLoanAmountFormatter } from '../LoanCentre/useLoanAmountFormatter';
import { useTranslation } from './texts';
import { useCreateBorvikLoan } from './useCreateBorvikLoan';

interface LoanMadeProps {
  borrowAsset: string;
  /** What arrived. Not known without the fee, or of a loan that was confirmed before a restart. */
  received?: number;
}

export function LoanMade({ borrowAsset, received }: LoanMadeProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useLoanAmountFormatter(borrowAsset);
  return (
    <SuccessSheet
      actions={[
        {
          iconKey: 'Borrow',
          title: t('BORROW_FLOW.DONE.LOANS'),
          description: t('BORROW_FLOW.DONE.LOANS_BODY'),
          onPress: () => navigation.popTo('LoanCentre'),
        },
      ]}
      description={
        received === undefined
          ? t('BORROW_FLOW.DONE.EARLIER')
          : t('BORROW_FLOW.DONE.BODY', { amount: format(received), asset: borrowAsset })
      }
      testID="LoanMade"
      title={t('BORROW_FLOW.DONE.TITLE')}
    />
  );
}

/**
 * Leads to the loans: whatever became of the request shows there. Whoever leaves is told when they
 * next want to borrow, since a request that still waits somewhere has to be withdrawn first.
 */
export function UnknownLoan({ resume }: { resume: () => Promise<void> }) {
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  return (
    <Screen header={<Screen.NavBar onClose={() => closeThen()} />}>
      <UnknownOutcome
        onCheckAgain={() => void resume()}
        onOpenHistory={() => closeThen(() => navigation.navigate('LoanCentre'))}
      />
    </Screen>
  );
}

/** Finds out about a loan whose answer was lost, before another can be asked for. */
export function EarlierLoan({
  borrowAsset,
  onNothing,
}: {
  borrowAsset: string;
  onNothing: () => void;
}) {
  const { t } = useTranslation();
  const { state, resume } = useCreateBorvikLoan();
  async function findOut() {
    const outcome = await resume();
    if (outcome?.status === 'failed') onNothing();
  }
  const findOutAtOnce = useEffectEvent(findOut);
  useEffect(() => void findOutAtOnce(), []);

  if (state.status === 'succeeded') return <LoanMade borrowAsset={borrowAsset} />;
  if (state.status === 'unknown') return <UnknownLoan resume={findOut} />;
  return <SuccessSheet isPending title={t('BORROW_FLOW.CONFIRM.CHECKING')} />;
}
