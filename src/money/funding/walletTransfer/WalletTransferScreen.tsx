/*
 * Takes a transfer from the form to its outcome within one route. The form yields a draft,
 * `review` adds a request id and opens the sheet, and confirming calls `submit`, after which
 * `state.status` decides what is drawn. Both hooks are called above those branches, so the typed
 * amount outlives a failed attempt.
 */
import {
  Layout,
  LoadingSpinner,
  Screen,
  Text,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import type { WalletTransfer } from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { openOrderHistory, toCallbackParam, useRootNavigation } from '../../../base/navigation';
import { SuccessSheet, useReceiptHelper } from '../../../trading/trade';
import { useWalletsMap } from '../../../trading/transactions';

import { useAmountFormatter } from './balances';
import { TransferForm } from './TransferForm';
import { useTranslation } from './texts';
import type { TransferDraft } from './transfer';
import { useTransferForm } from './useTransferForm';
import { useWalletTransfer } from './useWalletTransfer';

const GROWING = { flexGrow: 1 };

/**
 * Any of the fields may be missing, above all for an earlier transfer. Without an asset or amount
 * there is no description, without a known account name it is the bare amount, and without a
 * `ref_id` there is no receipt to open.
 */
function Success({ transfer, isEarlier }: { transfer: WalletTransfer; isEarlier: boolean }) {
  const { t } = useTranslation();
  const { navigateToReceipt } = useReceiptHelper();
  const { asset, to_account_id: accountId = '', ref_id: id } = transfer;
  const format = useAmountFormatter(asset ?? '');
  const account = useWalletsMap().data?.byId[accountId]?.normalizedName;
  const amount = asset && transfer.amount && format(transfer.amount);
  const receipt = {
    iconKey: 'BackHistory',
    title: t('WALLET_TRANSFER.OUTCOME.RECEIPT'),
    onPress: () => id && navigateToReceipt({ id, popStack: true }),
  };
  return (
    <SuccessSheet
      actions={id ? [receipt] : []}
      description={
        amount && account ? t('WALLET_TRANSFER.OUTCOME.BODY', { amount, account }) : amount
      }
      title={t(`WALLET_TRANSFER.OUTCOME.${isEarlier ? 'EARLIER_TITLE' : 'TITLE'}`)}
    />
  );
}

/** The outcome takes the form's place, so that no way back leads into a finished transfer. */
export function WalletTransferScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const form = useTransferForm();
  const { state, submit, resume, sent } = useWalletTransfer();

  function review(draft: TransferDraft) {
    // The id is made when the sheet opens and not on confirming, so a second press on confirm
    // submits the same request. A new review gets a new id.
    const request = { ...draft, request_id: randomUUID() };
    navigation.navigate('WalletTransferReviewSheet', {
      draft,
      onConfirm: toCallbackParam(() => void submit(request)),
    });
  }

  // A failed transfer leads back to the same form, with its amount still there for another try.
  if (state.status === 'idle' || state.status === 'failed')
    return <TransferForm form={form} onReview={review} />;
  if (state.status === 'succeeded') {
    // An id other than the one sent from here belongs to a transfer left open before. `sent` must
    // not fill its gaps, or it would be told of with the wrong amount.
    const isEarlier = state.result.request_id !== sent?.request_id;
    // What the backend leaves out is as it was asked for.
    const transfer = isEarlier ? state.result : { ...sent, ...state.result };
    return <Success isEarlier={isEarlier} transfer={transfer} />;
  }
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />} testID="WalletTransferOutcome">
      {(state.status === 'submitting' || state.status === 'confirming') && (
        <Layout align="center" gap={5} justify="center" style={GROWING}>
          <LoadingSpinner size="lg" />
          <Text tone="neutral">{t(`WALLET_TRANSFER.OUTCOME.${state.status}`)}</Text>
        </Layout>
      )}
      {state.status === 'unknown' && (
        <UnknownOutcome
          onCheckAgain={resume}
          onOpenHistory={() => openOrderHistory({ isScheduled: false })}
          wasAccepted={state.wasAccepted}
        />
      )}
    </Screen>
  );
}
