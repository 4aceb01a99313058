/*
 * Inline warnings about Plaid banks, each with one button that speaks to the flow's machine. Both
 * notifications draw through the same private component and differ in text, in event and in
 * whether they can be absent: the reauthorization one checks the bank itself and may draw nothing,
 * while the other relies on its caller to render it only when it applies.
 */
import { Warning } from '@frontend/design-system-icons';
import { FundingFlowKey } from '../../../core/constants';
import type { KitNotificationProps } from '../../../core/kit';
import type { PlaidBankInfo } from '../../../core/types';
import { fundingSDKInstantDepositHelpers } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { useTranslation } from '../../data/selection/texts';
import { useOneFundingSend } from './screenActions';

type Sized = Pick<KitNotificationProps, 'size'>;

function WarningWithAction({
  size,
  text,
  action,
  onPress,
}: Sized & { text: string; action: string; onPress: () => void }) {
  const { Notification } = useOneFundingDepComponents();
  return (
    <Notification
      tone="warning"
      direction="inline"
      size={size}
      icon={Warning}
      text={text}
      buttonPropsList={[
        { text: action, size: 'xxs', emphasis: 'medium', tone: 'warning', onPress },
      ]}
    />
  );
}

interface ReauthorizationProps extends Sized {
  bank: PlaidBankInfo;
  /**
   * Becomes the property name under `flowSpecific` in the event, so the account is filed under the
   * flow that asked for it.
   */
  flowKey?: 'PlaidUSDeposit' | 'PlaidUSWithdrawalRTP';
  accountId?: string;
}

export function PlaidUSBankReauthorizationNeededNotification({
  bank,
  size,
  flowKey = FundingFlowKey.PlaidUSDeposit,
  accountId,
}: ReauthorizationProps) {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  // The check stands after the hooks, because they must run in the same order on each render, also
  // when nothing is drawn.
  if (!fundingSDKInstantDepositHelpers.getIsPlaidUSBankReauthorizationNeeded(bank)) return null;

  const reauthorize = () => {
    // Without a given account the bank's first one is used. The optional chaining covers a bank
    // whose list is empty.
    const account = { itemId: bank.item_id, accountId: accountId ?? bank.accounts[0]?.account_id };
    // With no account at all the press sends nothing, since the event would lack its `accountId`.
    if (account.accountId)
      send({ type: 'REAUTHORIZE_ACCOUNT', data: { flowSpecific: { [flowKey]: account } } });
  };
  return (
    <WarningWithAction
      size={size}
      text={t('OneFunding.Plaid.BankAuthorizationExpiredForXBank', {
        bankName: bank.institution_name,
      })}
      action={t('OneFunding.Plaid.Reauthorize')}
      onPress={reauthorize}
    />
  );
}

/**
 * Only 'someAccounts' changes the text; 'bank' and no variant read the same. The button leads to
 * the list of methods either way.
 */
export function PlaidRTPNotCapableNotification({
  variant,
  size,
}: Sized & { variant?: 'someAccounts' | 'bank' }) {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  return (
    <WarningWithAction
      size={size}
      text={t(
        variant === 'someAccounts'
          ? 'OneFunding.Plaid.SomeAccountsInstantWithdrawalsNotAvailableForXBank'
          : 'OneFunding.Plaid.InstantWithdrawalNotSupportedByYourBank',
      )}
      action={t('OneFunding.Plaid.UseACHTransfer')}
      onPress={() => send({ type: 'LIST_METHODS' })}
    />
  );
}
