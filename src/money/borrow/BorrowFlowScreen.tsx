/*
 * Runs the borrow flow on a single route, moving between its steps by state and not by navigation.
 * An unsettled loan found in storage leads to its outcome first. Otherwise a new loan starts with
 * an amount and a term, and goes on to confirmation. Input, term and collateral belong to the
 * component that shows both steps, so they are still there when the customer comes back from
 * confirming.
 */
import { useAmountInput } from '@frontend/amount-input';
import {
  Actions,
  Layout,
  MainAction,
  PressedByEnter,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useStoredValue } from '@frontend/storage';
import { useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../base/navigation';
import { useBorrowAsset } from '../../markets/loans';

import { BorrowDefineView, useBorrowAmount } from './amount/BorrowDefineView';
import { BorrowDefineErrorState, BorrowDefineLoadingState } from './amount/states';
import { useTranslation } from './amount/texts';
import { useBorrowRange } from './amount/useBorrowRange';
import { useCollateralAssets, useHeldCollateral } from './amount/useCollateralAssets';
import { DEFAULT_BORROW_TERM_DAYS } from './borrowTypes';
import { EarlierLoan } from './confirm/BorrowOutcome';
import { ConfirmStep } from './confirm/ConfirmStep';
import { unsettledLoan } from './confirm/useCreateBorvikLoan';

const FILLING = { flex: 1 };

/**
 * Both hooks run on every render, as hooks must, and the route parameter only picks between their
 * results. The card on an asset's page names its asset, while the loan centre opens the flow
 * without one and so gets the held collateral.
 */
function useCollateral() {
  const named = useRouteParams<'BorrowFlow'>()?.collateralAsset;
  const held = useHeldCollateral();
  const choices = useCollateralAssets(named ?? '');
  return named ? choices : held;
}

interface NewLoanProps {
  borrowAsset: string;
  onConfirm: () => void;
}

function NewLoan({ borrowAsset, onConfirm }: NewLoanProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const range = useBorrowRange(borrowAsset);
  const collateral = useCollateral();
  const input = useAmountInput();
  const [chosenTerm, setChosenTerm] = useState(DEFAULT_BORROW_TERM_DAYS);
  const [isConfirming, setIsConfirming] = useState(false);
  const { termChoices } = range;
  // The range may not offer the chosen term. If 30 was chosen and the choices are 7 and 14, the
  // loan takes 7; with no choices at all it keeps 30. The choice itself isn't overwritten, so 30
  // applies again as soon as it is offered.
  const termInDays = termChoices.includes(chosenTerm) ? chosenTerm : (termChoices[0] ?? chosenTerm);
  const entry = useBorrowAmount(input, range, { borrowAsset, termInDays });

  function confirm() {
    // The parent has to know before confirmation starts. A loan that is stored from then on is
    // this one, and would otherwise be taken for an earlier loan and replace this component.
    onConfirm();
    setIsConfirming(true);
  }

  if (isConfirming) {
    return (
      <ConfirmStep
        {...{ borrowAsset, collateral, entry, range, termInDays }}
        onBack={() => setIsConfirming(false)}
      />
    );
  }
  // A known range is tested before an error, so the form stays as long as isKnown holds, even if
  // isError is set as well. Without a known range there is no button to go on with.
  return (
    <Screen
      footer={
        range.isKnown && (
          <Actions>
            <PressedByEnter>
              <MainAction
                disabled={!entry.isValid || !entry.isCurrent || entry.isPriceMissing}
                onPress={confirm}
                text={t('BORROW_FLOW.AMOUNT.CONTINUE')}
              />
            </PressedByEnter>
          </Actions>
        )
      }
      header={<Screen.NavBar onClose={navigation.goBack} />}
      spacingHorizontal={5}
      testID="BorrowFlow"
    >
      <Layout style={FILLING}>
        {range.isKnown ? (
          <BorrowDefineView
            {...{ borrowAsset, entry, input, range, termInDays }}
            onTermChange={setChosenTerm}
          />
        ) : range.isError ? (
          <BorrowDefineErrorState onRetry={range.refetch} />
        ) : (
          <BorrowDefineLoadingState />
        )}
      </Layout>
    </Screen>
  );
}

/** One route for all steps, so that a loan has one owner from its amount to its outcome. */
export function BorrowFlowScreen() {
  const borrowAsset = useBorrowAsset();
  const [unsettled] = useStoredValue(unsettledLoan);
  // Once set, this outlives the stored value, so the outcome stays on screen after the loan has
  // been cleared from storage. Only onNothing resets it.
  const [hasEarlier, setHasEarlier] = useState(false);
  // This is never set back, so going back from confirmation to the amount still leaves a stored
  // loan with the new-loan component.
  const [hasConfirmed, setHasConfirmed] = useState(false);
  // It is forgotten once it is settled, and the customer has yet to read how it ended.
  if (unsettled !== null && !hasConfirmed && !hasEarlier) setHasEarlier(true);
  return hasEarlier ? (
    <EarlierLoan borrowAsset={borrowAsset} onNothing={() => setHasEarlier(false)} />
  ) : (
    <NewLoan borrowAsset={borrowAsset} onConfirm={() => setHasConfirmed(true)} />
  );
}
