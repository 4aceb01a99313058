/*
 * Draws one payment method as a list row. `MethodRow` sends the method to the balance, bank or
 * card variant, which works out the name, detail and spoken label and hands them to the shared
 * `Row`. On the right goes either an amount or, for a lapsed bank or an expired card, a badge in
 * place of the limit.
 */
import type { AccountMethod, BalanceMethod, PaymentMethod, WalletMethod } from '@frontend/cts-core';
import { Badge, ListItem, type ListItemProps } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../../../base/preferences';
import { assetNameForAsset } from '../../../../markets/markets';
import { PaymentMethodIcon } from '../PaymentMethodIcon';
import { useTranslation } from '../texts';
import { maskNumber, usePaymentMethodName } from '../usePaymentMethodName';

const SHEET = 'ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_SHEET';

export type RowProps<Method> = Pick<ListItemProps, 'disabled' | 'onPress' | 'selected'> & {
  method: Method;
};

/**
 * `item` is spread first, so a caller can set the accessibility texts but can't replace the icon
 * or `accessible`. An absent detail leaves out the second line altogether.
 */
export const Row = ({
  method,
  name,
  detail,
  children,
  ...item
}: RowProps<PaymentMethod> & ListItemProps & { name?: string; detail?: string }) => (
  <ListItem {...item} accessible icon={<PaymentMethodIcon method={method} />}>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
      {detail ? <ListItem.SecondaryLabel>{detail}</ListItem.SecondaryLabel> : null}
    </ListItem.Left>
    <ListItem.Right>{children}</ListItem.Right>
  </ListItem>
);

/**
 * The hook has to run before the early return to keep the order of hooks stable. Only an undefined
 * `max` hides the limit; a limit of "0" is still shown.
 */
function LimitLeft({ max, asset }: { max?: string; asset: string }) {
  const { t } = useTranslation();
  const limit = useFormattedAsset(max, asset);
  if (max === undefined) return null;
  return (
    <>
      <ListItem.RightPrimaryLabel>{limit}</ListItem.RightPrimaryLabel>
      <ListItem.SecondaryLabel>{t('PAYMENT_METHOD.LIMIT_LEFT')}</ListItem.SecondaryLabel>
    </>
  );
}

function BalanceRow(props: RowProps<BalanceMethod>) {
  const { t } = useTranslation();
  const { code, balance, balanceAsDisplay = '', displayAssetCode } = props.method;
  const name = assetNameForAsset({ asset: code, name: props.method.name });
  const held = useFormattedAsset(balance, code, { isOwn: true });
  // Shown only where the display asset differs from the held one: BTC displayed in EUR gets two
  // lines, while EUR displayed in EUR gets one.
  const worth = useFormattedAsset(balanceAsDisplay, displayAssetCode, { isOwn: true });
  // With balances hidden, the spoken label falls back to the name, so that a screen reader doesn't
  // say the amount aloud.
  const isTold = useSelector(balancesVisibilitySelector) && balance;
  return (
    <Row
      {...props}
      accessibilityHint={
        props.onPress ? t(`${SHEET}.SELECT_BALANCE_HINT`, { assetName: name }) : undefined
      }
      accessibilityLabel={
        isTold ? t(`${SHEET}.SELECT_BALANCE_LABEL`, { assetName: name, amount: balance }) : name
      }
      detail={code}
      name={name}
    >
      <ListItem.RightPrimaryLabel>{held}</ListItem.RightPrimaryLabel>
      {displayAssetCode !== code && <ListItem.SecondaryLabel>{worth}</ListItem.SecondaryLabel>}
    </Row>
  );
}

type BankType = 'achPlaid' | 'sepaDirectDebitAdyen' | 'fpsPlaid' | 'ivy';

function BankRow(props: RowProps<AccountMethod<BankType>>) {
  const { t } = useTranslation();
  const { institution_name, account_number, max, asset, status } = props.method;
  const institutionName = institution_name ?? t('PAYMENT_METHOD.BANK');
  // Without an account number there is neither a spoken label nor a hint, as both texts name the
  // account.
  const account = account_number ? { institutionName, accountNumber: account_number } : undefined;
  // A lapsed link swaps the limit for a badge and adds the same words to the spoken label, so that
  // listeners learn of it too.
  const hasLapsed = status === 'needs_update';
  const relink = t('PLAID_DEPOSIT_METHODS.ACCOUNTS.RELINK');
  // Where a part of it isn't told, the row is read as it is written.
  const label =
    account &&
    max !== undefined &&
    t(`${SHEET}.SELECT_PLAID_ACH_LABEL`, { ...account, limit: `${max} ${asset}` });
  // A `max` of "500" in USD is spoken as the limit "500 USD". When a part is missing, `label` is
  // undefined or false, and `|| undefined` turns either into an absent prop.
  return (
    <Row
      {...(props as RowProps<PaymentMethod>)}
      accessibilityHint={
        props.onPress && account ? t(`${SHEET}.SELECT_PLAID_ACH_HINT`, account) : undefined
      }
      accessibilityLabel={(hasLapsed && label ? `${label}, ${relink}` : label) || undefined}
      detail={maskNumber(account_number)}
      name={institutionName}
      showNavigationHint={hasLapsed}
    >
      {hasLapsed ? <Badge text={relink} tone="negative" /> : <LimitLeft asset={asset} max={max} />}
    </Row>
  );
}

function CardRow(props: RowProps<AccountMethod<'creditCard'> | WalletMethod>) {
  const { t } = useTranslation();
  const { method } = props;
  const label = usePaymentMethodName(method);
  // Undefined for a wallet, which therefore can't be shown as expired and goes by its full method
  // name instead of a card type.
  const card = method.type === 'creditCard' ? method : undefined;
  const expired = t('PAYMENT_METHOD.EXPIRED');
  return (
    <Row
      {...props}
      accessibilityLabel={card?.expired ? `${label}, ${expired}` : label}
      detail={maskNumber(card?.last_four_digits)}
      name={card ? (card.card_type ?? t('PAYMENT_METHOD.CARD')) : label}
    >
      {card?.expired ? (
        <Badge text={expired} tone="negative" />
      ) : (
        <LimitLeft asset={method.asset} max={method.max} />
      )}
    </Row>
  );
}

/**
 * The order of the checks narrows the type. Balances leave first, then cards by their type and
 * wallets by their lack of an `account_id`; what remains is a bank account. A new method type
 * without that key would be drawn as a card.
 */
export function MethodRow({ method, ...row }: RowProps<PaymentMethod>) {
  if (method.type === 'balance') return <BalanceRow {...row} method={method} />;
  if (method.type === 'creditCard' || !('account_id' in method)) {
    return <CardRow {...row} method={method} />;
  }
  return <BankRow {...row} method={method} />;
}
