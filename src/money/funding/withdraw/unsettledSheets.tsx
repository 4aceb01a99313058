/*
 * Shows how a deposit or withdrawal that was left open turned out. The kind picks a verdict reader
 * and a store of the open transfer; `useMoneyAction` works with both, and the sheet words its
 * result.
 */
import {
  FUNDING_QUERY_KEYS,
  readDepositVerdict,
  readWithdrawalVerdict,
  unsettledBankDeposit,
  unsettledWithdrawal,
} from '@frontend/funding-sdk';
import { useMoneyAction } from '@frontend/money-action';
import { UnsettledSheet } from '../../../components/UnsettledSheet';
import { useTranslation } from './texts';

/**
 * The keys also serve as the first part of the text keys, so they must match those in `texts.ts`.
 */
const KINDS = {
  DEPOSITS: { readStatus: readDepositVerdict, unsettled: unsettledBankDeposit },
  WITHDRAWALS: { readStatus: readWithdrawalVerdict, unsettled: unsettledWithdrawal },
};

function UnsettledTransfer({ kind }: { kind: keyof typeof KINDS }) {
  const { t } = useTranslation();
  const { readStatus, unsettled } = KINDS[kind];
  const action = useMoneyAction({
    readStatus,
    unsettled,
    // Sends nothing: the transfer was begun elsewhere, and pending leaves its outcome to
    // `readStatus`.
    submit: async () => ({ status: 'pending' }),
    refreshes: FUNDING_QUERY_KEYS.MOVEMENTS,
  });
  return (
    <UnsettledSheet
      action={action}
      historyText={t('WITHDRAWALS.UNSETTLED.HISTORY')}
      isUnsettled={() => unsettled.get() !== null}
      tell={(topic) => ({
        title: t(`${kind}.UNSETTLED.${topic}.TITLE`),
        body: t(`${kind}.UNSETTLED.${topic}.BODY`),
      })}
    />
  );
}

export const UnsettledDepositSheet = () => <UnsettledTransfer kind="DEPOSITS" />;
export const UnsettledWithdrawalSheet = () => <UnsettledTransfer kind="WITHDRAWALS" />;
