/*
 * Takes the customer from the review of a vault move to the screen that carries it out. A
 * confirmation first gives way to an unsettled purchase or move, then saves the accepted
 * disclosure, and then asks afresh who is logged in to the wallet. A known user goes straight on
 * to the purchase step, and anyone else to the screen for the e-mailed code, with the same
 * parameters. The purchase step puts the choice of a bank in between where open banking pays. The
 * parameters themselves tell a purchase from a plain move: only a purchase has a spendAmount.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { useUser } from '@frontend/hybrid-earn-sdk';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { openRoute, toCallbackParam, useStackNavigation } from '../../../../base/navigation';
import { leaveOnceMoved } from '../../../../components/leaveOnceMoved';
import { currencyOf, findUnsettledOrder, useSelectPaymentMethod } from '../../../../trading/trade';

import { useEarnFlow } from '../EarnFlowContext';
import type { BuyAndEarnExecuteParams, HybridExecuteParams } from '../params';
import { opensUnsettledMove } from './unsettledMoves';
import type { useHybridDisclosure } from './useHybridDisclosure';
import { useStandaloneHybridOTP } from './useStandaloneHybridOTP';

export type ExecuteParams = HybridExecuteParams | BuyAndEarnExecuteParams;

/** On to the step that moves the money. */
function useOpenExecution() {
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  return (params: ExecuteParams, { replaces = false } = {}) => {
    // Replacing takes the present screen out of the stack, so that going back from the execution
    // doesn't return to it. Pushing leaves it there.
    const open = replaces ? navigation.replace : navigation.push;
    if ('spendAmount' in params) open('BuyAndEarnExecuting', params);
    else open('EarnHybridExecuting', params);
  };
}

/** Open banking asks first which bank pays. Any other way to pay, or to move, leads on at once. */
export function useOpenPurchase() {
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const openExecution = useOpenExecution();
  const { asset } = useEarnFlow();
  const {
    selectedPaymentMethod: method,
    selectPaymentMethod,
    selectablePaymentMethods: { data: methods },
  } = useSelectPaymentMethod();
  return (params: ExecuteParams, { replaces = false } = {}) => {
    // Both conditions matter: a move without spendAmount skips the bank even while an open banking
    // method is still selected, and so does a purchase with another method or none.
    if (!('spendAmount' in params) || method?.type !== 'fpsPlaid') {
      return openExecution(params, { replaces });
    }
    const open = replaces ? navigation.replace : navigation.navigate;
    open('PlaidEuBankSelection', {
      spendAsset: currencyOf(method),
      receiveAsset: asset,
      onInstitutionSelected({ institution_id }) {
        // Accounts are matched by their bank's institution_id, not by an id of their own, so
        // several accounts at one bank all match.
        const isOfBank = (account: typeof method) => account.institution_id === institution_id;
        // The selected account comes first, so it is kept when it belongs to the chosen bank, even
        // if others there match too. While the methods haven't loaded, it is the only candidate.
        const account = [method, ...(methods?.fpsPlaid.values() ?? [])].find(isOfBank);
        if (account) selectPaymentMethod(account);
        // The bank selection is on top by now, so it is replaced whatever the outer call asked
        // for. Otherwise going back from the execution would land on it.
        openExecution(params, { replaces: true });
      },
      onOtherMethodSelected: navigation.goBack,
    });
  };
}

/** Only the owner of the wallet can move what a vault holds: who isn't logged in to it does so first. */
export function useConfirmHybrid(
  disclosure: ReturnType<typeof useHybridDisclosure>,
  executeParams: ExecuteParams,
) {
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { asset, derivedMode, strategy } = useEarnFlow();
  const email = useSelector(accountSettingsSelector)?.email;
  const { userQuery } = useUser();
  const { sendCode } = useStandaloneHybridOTP();
  const openPurchase = useOpenPurchase();
  const { withMutex, isExecuting } = useAsyncMutex();

  async function confirm() {
    void trackingPlan.elementClicked({
      displayedIn: 'Earn',
      elementId: `Earn Review - ${derivedMode} - ${asset}`,
      type: 'Button',
    });
    // The customer hears first how the last purchase or move ended: it may be the same one.
    const unsettledOrder = 'spendAmount' in executeParams ? findUnsettledOrder() : undefined;
    // Looked for only when this is a purchase. A plain move skips this step and meets just the
    // check on its strategy below.
    if (unsettledOrder) {
      // Compares with what was found at the press, so a different unsettled order that turns up
      // later doesn't count as this one still being open.
      const onClosed = toCallbackParam(
        leaveOnceMoved(navigation, () => findUnsettledOrder() === unsettledOrder),
      );
      return openRoute('UnsettledOrderSheet', { kind: unsettledOrder, onClosed });
    }
    if (opensUnsettledMove(strategy.id, navigation)) return;
    // Saved only where the disclosure was shown and ticked, and only after both checks for
    // unsettled business, so a press that ends in one of those sheets records nothing.
    if (disclosure.shouldShowHybridDisclosure && disclosure.termsAccepted) {
      disclosure.saveAcknowledgment();
    }
    // Fetched anew instead of using what the query holds, since the login may have changed since
    // the screen was opened. The wait is also why the focus has to be checked afterwards.
    const { data } = await userQuery.refetch();
    // Money must not begin to move once the customer has gone back.
    if (!navigation.isFocused()) return;
    if (data?.user.id) return openPurchase(executeParams);
    // The result is the address the code went to, and that address is handed on rather than the
    // one from the settings. Without a result the customer stays on the review and can press
    // again.
    const sentTo = await sendCode(email);
    if (sentTo) navigation.navigate('EarnHybridOTP', { email: sentTo, executeParams });
  }
  // The mutex keeps two quick presses from running the confirmation side by side, which could open
  // two executions or send two codes. The promise is dropped, so callers follow the progress
  // through isExecuting.
  return { confirm: () => void withMutex(confirm), isExecuting };
}
