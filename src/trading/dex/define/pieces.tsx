/*
 * Draws the parts that the buy and sell forms place around their amount input: the header, the
 * notes under the amount and the footers. Buy and sell variants are thin wrappers over shared
 * pieces where the two look alike. Nothing here asks for a quote; the forms pass in estimates,
 * loading flags and callbacks, and the one thing fetched is the token for the header.
 */
import { util } from '@frontend/cts-core';
import { useAppDimensions, useIsDense } from '@frontend/design-system-core';
import { ArrowForward } from '@frontend/design-system-icons';
import {
  Button,
  IconButton,
  Layout,
  Screen,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useDexTokenById } from '@frontend/dex-trading';
import { useAutoConvertFormatter } from '../../../markets/markets';
import { InfoNote, PaymentMethodButton } from '../../trade';

import { DexTokenIcon } from '../DexTokenIcon';
import { Trans, useTranslation } from '../texts';
import { useTokenQuantityFormatter } from '../useTokenQuantityFormatter';
import { ALLOWED_ASSETS } from './constants';
import type { DexTradeType } from './prepareDexTradeExecution';

interface HeaderProps {
  tokenId: string;
  navigation: { goBack: () => void };
}

function DefineHeader({ tokenId, navigation, type }: HeaderProps & { type: DexTradeType }) {
  const { t } = useTranslation();
  const { data, isLoading } = useDexTokenById(tokenId, { enabled: true });
  // Until the symbol is known the icon is left out and the heading falls back to the tokenId,
  // which also covers a token that can't be found.
  const symbol = data?.token?.symbol;
  return (
    <Screen.NavBar
      headerCenter={
        <Layout align="center" gap={3} horizontal justify="center" shrink>
          {symbol && <DexTokenIcon size={24} tokenId={tokenId} />}
          <Text
            accessibilityRole="header"
            aria-level={1}
            flexShrink={1}
            numberOfLines={1}
            skeleton={isLoading}
            skeletonWidth={100}
            textAlign="center"
            type="label1"
          >
            {t(type === 'buy' ? 'PTL.BUY.HEADING_ASSET' : 'PTL.SELL.HEADING_ASSET', {
              asset: symbol ?? tokenId,
            })}
          </Text>
        </Layout>
      }
      onBack={navigation.goBack}
    />
  );
}

export const DexTradeBuyDefineHeader = (props: HeaderProps) => (
  <DefineHeader {...props} type="buy" />
);
export const DexTradeSellDefineHeader = (props: HeaderProps) => (
  <DefineHeader {...props} type="sell" />
);

interface TokenNoteProps {
  isFetching: boolean;
  symbol: string | undefined;
  /**
   * A decimal string that isn't formatted yet. If it or the symbol is missing, the figure stays
   * blank, so a bare number without its token isn't shown.
   */
  estimate: string | undefined;
}

/** About how many tokens the typed amount stands for. */
function TokenNote({ isFetching, symbol, estimate }: TokenNoteProps) {
  const { t } = useTranslation();
  const format = useTokenQuantityFormatter(symbol ?? '');
  return (
    <Text
      numberOfLines={1}
      skeleton={isFetching}
      skeletonWidth={200}
      textAlign="center"
      tone="neutral"
      type="body2"
    >
      {t('DEX.REVIEW.BUY_AMOUNT')}{' '}
      <Text testID="DexEstimate" tone="brand" type="label2">
        {symbol && estimate && format(estimate)}
      </Text>
    </Text>
  );
}

/**
 * For a buy, the figure is what the quote says will be received, so it isn't known before the
 * quote has come.
 */
export const DexBuyAmountNote = (props: {
  isFetching: boolean;
  buyAssetCode: string | undefined;
  estimatedToAmount: string | undefined;
}) => (
  <TokenNote
    estimate={props.estimatedToAmount}
    isFetching={props.isFetching}
    symbol={props.buyAssetCode}
  />
);

/**
 * For a sale, the figure is the token quantity to be given up, worked out from the dollars typed
 * and not from the proceeds. The form still sets isFetching until a quote is there, so the figure
 * appears together with it.
 */
export const DexSellAmountNote = (props: {
  isFetching: boolean;
  tokenSymbol: string | undefined;
  estimatedTokenAmount: string | undefined;
}) => (
  <TokenNote
    estimate={props.estimatedTokenAmount}
    isFetching={props.isFetching}
    symbol={props.tokenSymbol}
  />
);

/** In place of an estimate that could not be had. */
export function NoPriceNote({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <InfoNote tone="negative">{t('DEX.DEFINE.NO_PRICE')}</InfoNote>
      <TextLink onPress={onRetry} text={t('COMMON.RETRY')} />
    </>
  );
}

interface LimitNoteProps {
  inputAssetCode: string;
  /**
   * Undefined means not known yet and shows a skeleton; "0" is a real limit and is printed.
   */
  maxBuyAmount: string | undefined;
  maxInputDecimals: number;
  setAmount: (amount: string) => void;
}

/** How much can be bought for. A press on the figure takes all of it. */
export function DexBuyLimitNote(props: LimitNoteProps) {
  const { inputAssetCode, maxBuyAmount, maxInputDecimals, setAmount } = props;
  // Rounded down, so the limit shown isn't higher than what can be spent.
  const format = useAutoConvertFormatter(inputAssetCode, {
    decimals: maxInputDecimals,
    rounding: 'down',
    isOwn: true,
  });
  if (maxBuyAmount === undefined) return <Text skeleton skeletonWidth={200} type="label2" />;
  // Works from the raw maximum, not from the formatted text, which may hold separators or a
  // currency sign, and trims it to the places that the input takes.
  const takeAll = () => setAmount(util.trimDecimals(maxBuyAmount, { decimals: maxInputDecimals }));
  return (
    <Text textAlign="center" tone="neutral" type="body2">
      <Trans
        components={{
          Limit: <Text accessibilityRole="button" onPress={takeAll} tone="brand" type="label2" />,
        }}
        i18nKey="PTL.INPUT.INFO.BUY_LIMIT"
        values={{ limit: format(maxBuyAmount) }}
      />
    </Text>
  );
}

const ACCESSIBILITY = 'ACCESSIBILITY.TRADE_DEFINE_VIEW.DEFINE_NEXT_BUTTON';

/**
 * The arrow button carries no text, so a screen reader depends on this label. The text buttons
 * spread the same words to be announced alike.
 */
function useNextWords() {
  const { t } = useTranslation();
  return {
    accessibilityHint: t(`${ACCESSIBILITY}_HINT`),
    accessibilityLabel: t(`${ACCESSIBILITY}_LABEL`),
  };
}

/** In points. */
const NARROW = 375;

/**
 * Draws the payment method and the continue button in one of two layouts by the width of the app.
 * Below 375 points they are stacked and the button has text; from exactly 375 on they share a row
 * and the button is an arrow.
 */
export function DexBuyFooter({
  disabledSubmit,
  isLoading,
  onSubmit,
}: {
  disabledSubmit: boolean;
  isLoading?: boolean;
  onSubmit: () => void;
}) {
  const { t } = useTranslation();
  const words = useNextWords();
  // Read before the branch on width although the stacked layout has no use for it: a hook called
  // after that early return would be skipped on narrow screens, and a resize across the limit
  // would change the order of hooks.
  const isDense = useIsDense();
  // Beside the arrow, the balance would be cut off.
  if (useAppDimensions().width < NARROW) {
    return (
      <Layout gap={4}>
        <PaymentMethodButton allowedAssets={ALLOWED_ASSETS} allowedMethods={['balance']} />
        <Layout spacingHorizontal={5}>
          <Button
            {...words}
            disabled={disabledSubmit}
            emphasis="high"
            loading={isLoading}
            onPress={onSubmit}
            size="xl"
            text={t('DEX.SELL.BUTTON.CONTINUE')}
            tone="brand"
          />
        </Layout>
      </Layout>
    );
  }
  // The flex layout gives the payment method whatever width the arrow leaves over.
  return (
    <Layout align="center" horizontal spacingEnd={5}>
      <Layout flex>
        <PaymentMethodButton allowedAssets={ALLOWED_ASSETS} allowedMethods={['balance']} />
      </Layout>
      <IconButton
        {...words}
        disabled={disabledSubmit}
        emphasis="high"
        icon={ArrowForward}
        loading={isLoading}
        onPress={onSubmit}
        size={isDense ? 'lg' : 'xxl'}
        tone="brand"
      />
    </Layout>
  );
}

/**
 * A sale has no payment method to choose, so the button has the footer to itself and one layout
 * serves all widths.
 */
export function DexSellFooter({
  disabled,
  isLoading,
  onPress,
}: {
  disabled: boolean;
  isLoading?: boolean;
  onPress: () => void;
}) {
  const { t } = useTranslation();
  return (
    <Layout spacingHorizontal={5}>
      <Button
        {...useNextWords()}
        disabled={disabled}
        emphasis="high"
        loading={isLoading}
        onPress={onPress}
        size="xxl"
        text={t('DEX.SELL.BUTTON.CONTINUE')}
        tone="primary"
      />
    </Layout>
  );
}
