/*
 * Finds the payout of one account in the loaded account list, shows the profit beside the
 * customer's part of it, and requests the transfer. Three outcomes are tried in order: no payout
 * gives a plain notice, an unknown result gives a view for checking again, and everything else
 * gives the form. Success ends in the callback handed to the payout hook, which leaves the sheet
 * and shows a toast.
 */
import {
  Actions,
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  ErrorNotice,
  InfoSheet,
  Layout,
  MainAction,
  TableRow,
  Text,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useLatestDefinedValue, useLeaveGuard } from '@frontend/hooks';
import { useListAscendoAccounts, usePayOutProfit } from '@frontend/props-trading';
import { randomUUID } from 'expo-crypto';
import { useCloseThen, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { t as toastText, useTranslation } from './payoutTexts';

/** Brings the customer's part of the profit into their balance. */
export function PropPayoutSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { accountId } = useRouteParams<'PropPayoutSheet'>();
  const { data: accounts } = useListAscendoAccounts();
  // Once it is paid, it is gone while the sheet still slides away.
  const payout = useLatestDefinedValue(
    accounts?.find(({ account_id }) => account_id === accountId)?.payout,
  );
  const format = useAssetFormatter('USD', { decimals: 2 });
  // The toast names the amount in the result, not the one that was on the button, so it tells what
  // was really paid if the two differ.
  const paying = usePayOutProfit(({ amount }) => {
    navigation.goBack();
    const text = toastText('PROPS.PAYOUT.DONE', { amount: format(amount) });
    ToastService.show({ text, tone: 'positive' });
  });
  // This and the other hooks stand above the early returns, because React needs the same hooks in
  // the same order on every render.
  useLeaveGuard(paying);
  const { state, isBusy } = paying;

  if (!payout) {
    return (
      <InfoSheet body={t('PROPS.PAYOUT.NOTHING.BODY')} title={t('PROPS.PAYOUT.NOTHING.TITLE')} />
    );
  }
  // The check for a payout comes first, so this view depends on the kept value above once the list
  // no longer carries the payout.
  if (state.status === 'unknown') {
    return (
      <BottomSheet isScreensPanel>
        <UnknownOutcome
          onCheckAgain={() => void paying.resume()}
          onOpenHistory={() => closeThen(() => navigation.navigate('TransactionsHistory'))}
          wasAccepted={state.wasAccepted}
        />
      </BottomSheet>
    );
  }
  // A failed request lands here too, with its notice above the button. Every press makes a new
  // payoutId, while checking again goes through resume and passes no id.
  return (
    <BottomSheet isScreensPanel scrollable title={t('PROPS.PAYOUT.OPEN')}>
      <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING} testID="PropPayoutSheet">
        <Layout>
          <TableRow.Fact label={t('PROPS.PAYOUT.PROFIT')} value={format(payout.profit)} />
          <TableRow.Fact label={t('PROPS.PAYOUT.PART')} value={format(payout.amount)} />
        </Layout>
        <Text tone="neutral" type="body3">
          {t('PROPS.PAYOUT.BODY')}
        </Text>
      </Layout>
      <Actions>
        <ErrorNotice text={state.status === 'failed' ? t('COMMON.ERROR') : undefined} />
        <MainAction
          loading={isBusy}
          onPress={() => void paying.submit({ accountId, payoutId: randomUUID() })}
          testID="ConfirmPropPayout"
          text={t('PROPS.PAYOUT.CONFIRM', { amount: format(payout.amount) })}
        />
      </Actions>
    </BottomSheet>
  );
}
