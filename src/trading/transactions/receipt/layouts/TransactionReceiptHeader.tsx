/*
 * Draws the top of a receipt: icon, title, large figure and sometimes a second amount below it.
 * Headline only lays out what it is given, and the ejection receipt uses it directly.
 * TransactionReceiptHeader works out the content: headlineOf picks the amounts,
 * describeTransaction finds a title and an icon for them, and the title key then decides whether
 * the figure carries a sign.
 */
import { CircleIcon, Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { TradeAssetIcon } from '../../../../markets/markets';
import { describeTransaction } from '../../row/describeTransaction';
import type { ReceiptProps } from '../fields/useReceiptFields';
import { useAmountText } from '../formatting';
import { headlineOf, sidesOf } from '../receiptRules';
import { useTranslation } from '../texts';

/** Under these titles only a sign tells which way the money went. */
const UNDIRECTED = /\.(MARGIN_\w+|TRANSFER|FUTURES_TRANSFER|STOCK_TRANSFER|OTHER)$/;

/** A figure of more letters would break on a narrow phone. */
const LONG_FIGURE = 16;

interface HeadlineProps extends Pick<TextProps, 'tone'> {
  icon: ReactNode;
  title: string;
  figure: string;
  children?: ReactNode;
}

/**
 * The length counts the whole text with signs and spaces: 16 characters still get editorial3,
 * while 17 switch to editorial4.
 */
export const Headline = ({ icon, title, figure, tone, children }: HeadlineProps) => (
  <Layout align="center" gap={2} spacingVertical={3}>
    <Layout spacingBottom={3}>{icon}</Layout>
    <Text accessibilityRole="header" textAlign="center" type="heading6">
      {title}
    </Text>
    <Text
      testID="ReceiptAmount"
      textAlign="center"
      tone={tone ?? 'primary'}
      type={figure.length > LONG_FIGURE ? 'editorial4' : 'editorial3'}
    >
      {figure}
    </Text>
    {children}
  </Layout>
);

export function TransactionReceiptHeader({
  transaction,
  children,
}: Pick<ReceiptProps, 'transaction'> & { children?: ReactNode }) {
  const { t } = useTranslation();
  const { primary, secondary } = headlineOf(transaction);
  // The picked amounts replace those of the transaction, so that the title describes the same
  // amounts as the figures below it.
  const { titleKey, titleValues, ownTitle, icon, asset } = describeTransaction({
    ...transaction,
    primary,
    secondary,
  });
  const { bundle, nftName, status } = transaction;
  // Two sides make it an exchange. The second line then says what the first was traded FOR, with
  // the decimals of the asset. Otherwise it tells what the amount is WORTH, with display decimals.
  const isExchange = sidesOf(transaction) !== undefined;
  // The pattern must match the whole last part of the key: one that ends in '.TRANSFER' gets a
  // sign unless the amount is zero, while one that ends in '.CARD_TRANSFER' would get none.
  const figure = useAmountText(primary, {
    sign: UNDIRECTED.test(titleKey) ? 'exceptZero' : 'never',
  });
  const amount = useAmountText(secondary, { decimals: isExchange ? 'asset' : 'display' });
  // The name of an NFT takes the place of the figure. For a bundle, its name is spread in last and
  // so replaces the asset in the title.
  return (
    <Headline
      figure={nftName ?? figure}
      icon={
        icon ? (
          <CircleIcon emphasis="medium" icon={icon} size="md" tone="neutral" />
        ) : (
          <TradeAssetIcon {...asset} {...(bundle && { assetClass: 'bundle' })} size="xl" />
        )
      }
      title={ownTitle ?? t(titleKey, { ...titleValues, ...(bundle && { asset: bundle.name }) })}
      tone={status === 'failed' ? 'dimmed' : 'primary'}
    >
      {secondary && (
        <Text textAlign="center" tone="neutral" type="body1">
          {t(`TRANSACTION_DETAILS.${isExchange ? 'FOR' : 'WORTH'}`, { amount })}
        </Text>
      )}
      {children}
    </Headline>
  );
}
