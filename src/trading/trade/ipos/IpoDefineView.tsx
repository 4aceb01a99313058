/*
 * Takes the amount of a pre-order and passes a checked one on to the review. IpoDefineView finds
 * the offering by the symbol and class in the route, waits for offerings, payment methods and
 * balances, and shows Body only while pre-orders are accepted. Body builds one form with
 * useIpoForm and hands it to the note, the presets and the submit button, so that they share the
 * same input, currency and spendable sum. checkIpoAmount judges the amount twice: while typing,
 * for the note, and again on submit.
 */
import {
  limitDecimals,
  sanitizeAmount,
  useAmount,
  useAmountInput,
  useCloseNativeKeyboard,
  useShake,
} from '@frontend/amount-input';
import { useSpendable } from '@frontend/consumer-loans';
import {
  combineQueries,
  Layout,
  MainAction,
  QueryState,
  Screen,
  StateMessage,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useStackNavigation } from '../../../base/navigation';
import { namedAsset } from '../define/chooseDefineView';
import { AmountFrame, AmountNoteFrame } from '../define/form/AmountFrame';
import { TypedAmount } from '../define/form/TypedAmount';
import { asCurrency } from '../define/form/trade';
import { QuickAmountOptions } from '../define/KeyboardOptions/QuickAmountOptions';
import { PaymentMethodButton } from '../define/PaymentMethodButton';
import { getQuickBuyAmounts } from '../define/quickBuyAmounts';
import { InfoNote } from '../panels/InfoNote';
import { SecuresLoansNote } from '../panels/SecuresLoansNote';
import { useSelectPaymentMethod } from '../payment/useSelectPaymentMethod';
import type { DefineRouteParams } from '../router/params';
import { useMoreDollars } from '../router/useMoreDollars';
import { checkIpoAmount } from './amount';
import { isIpoAcceptingPreOrders } from './rules';
import { useTranslation } from './texts';
import type { UpcomingIpo } from './types';
import { IPO_PAYMENT_TYPES, useSelectPaymentMethodForIpo } from './useSelectPaymentMethodForIpo';
import { useSharesText } from './useSharesText';
import { useResolveIpoIdBySymbol, useUpcomingIpoDetails, useUpcomingIpos } from './useUpcomingIpos';

/**
 * Limits both the typing in AmountFrame and the value read on submit, so the two can't disagree.
 */
const DECIMALS = 2;
const PRESET_COUNT = 4;

/**
 * Must be called once per screen, in Body: a second call would make a second input, cut off from
 * what is typed.
 */
function useIpoForm(ipo: UpcomingIpo) {
  const input = useAmountInput();
  const { ipoAllowedAssets, isChosen } = useSelectPaymentMethodForIpo(ipo.assetClass);
  const { selectedPaymentMethod: method } = useSelectPaymentMethod();
  // Only a balance can fund the order. With another method, or none yet, the currency falls back
  // to USD and the spendable sum is worked out without a balance.
  const balance = method?.type === 'balance' ? method : undefined;
  const money = asCurrency(balance?.code ?? 'USD');
  // An unknown spendable sum counts as zero, which Note would report as having no money; isReady
  // keeps Body from drawing before a method is chosen.
  const { spendable = '0', isCappedByLoans } = useSpendable(money, balance?.balance);
  return {
    ipo,
    input,
    isReady: isChosen,
    shake: useShake(),
    currency: money.asset,
    held: spendable,
    isCappedByLoans,
    choice: { allowedAssets: ipoAllowedAssets, allowedMethods: IPO_PAYMENT_TYPES },
  };
}

type IpoForm = ReturnType<typeof useIpoForm>;

/** What is wrong with the amount, or how many shares it is good for. */
function Note({ form }: { form: IpoForm }) {
  // The first case that fits wins: the loans note, no money at all, a wrong amount, and last the
  // number of shares.
  const { input, currency, held, isCappedByLoans, ipo } = form;
  const { t } = useTranslation();
  const amount = sanitizeAmount(useAmount(input));
  const toShares = useSharesText(ipo);
  const more = useMoreDollars();
  // With 100 held, 150 gives ABOVE_BALANCE with the amount 100, and 5 gives BELOW_MINIMUM with the
  // amount 10. With 4 held, 5 is already above the balance, which is checked before the minimum.
  const problem = checkIpoAmount(amount, held);
  // The amount in the message is the customer's own only when it is the balance; for BELOW_MINIMUM
  // it is the fixed minimum.
  const format = useAssetFormatter(currency, { isOwn: problem?.kind === 'ABOVE_BALANCE' });
  // Shown before anything is typed, as a hint, and again when the amount is above the free part,
  // as a refusal. An amount below the minimum falls through to the ordinary message, as loans have
  // no part in it.
  if (isCappedByLoans && (!amount || problem?.kind === 'ABOVE_BALANCE')) {
    return (
      <SecuresLoansNote
        asset={asCurrency(currency)}
        free={held}
        isRefused={problem !== undefined}
      />
    );
  }
  // Said at once: no amount would do.
  if (Number(held) === 0) {
    return (
      <>
        <InfoNote>{t('IPO_ORDER.ERRORS.NO_DOLLARS')}</InfoNote>
        {more && <TextLink {...more} />}
      </>
    );
  }
  // The kind of problem is also the last part of the text key, so a new kind in checkIpoAmount
  // needs a text of its own.
  if (problem) {
    return (
      <InfoNote tone="negative">
        {t(`IPO_ORDER.ERRORS.${problem.kind}`, { amount: format(problem.amount) })}
      </InfoNote>
    );
  }
  return <Text tone="neutral">{amount && toShares(amount)}</Text>;
}

/**
 * Offers the first four preset sums, or none if the currency has no presets. A sum above the
 * spendable one stays visible but disabled: with 60 held, 50 can be pressed and 100 can't. A
 * preset is marked as selected only if the typed text matches it exactly, so "50.0" doesn't mark
 * 50.
 */
function QuickAmounts({ form: { input, currency, held } }: { form: IpoForm }) {
  const typed = useAmount(input);
  const format = useAssetFormatter(currency, { decimals: 'exact' });
  return (
    <QuickAmountOptions
      onPress={(value: string) => input.set(value)}
      options={(getQuickBuyAmounts({ asset: currency }) ?? [])
        .slice(0, PRESET_COUNT)
        .map((sum) => ({
          disabled: sum > Number(held),
          label: format(sum),
          selected: typed === String(sum),
          value: String(sum),
        }))}
    />
  );
}

function useSubmit({ input, held, ipo, currency, shake }: IpoForm) {
  const navigation = useStackNavigation<'Trade'>();
  return () => {
    // Read now: a key may not have been drawn yet.
    const amount = sanitizeAmount(limitDecimals(input.get(), DECIMALS));
    // The check runs on the very value that is passed on, after its decimals are limited. An empty
    // or refused amount shakes the figure and stays here; the note already says why.
    if (!amount || checkIpoAmount(amount, held)) return shake.runFailAnimation();
    const { symbol, assetClass } = ipo;
    // Only the symbol and class travel, not the offering itself; the review looks it up again and
    // so sees its current status.
    navigation.navigate('IpoReview', { symbol, assetClass, amount, currency });
  };
}

function SubmitButton({ form, onPress }: { form: IpoForm; onPress: () => void }) {
  const { t } = useTranslation();
  // Disabled only while empty. A refused amount can still be submitted, and the shake answers it.
  const isEmpty = useAmount(form.input) === '';
  return <MainAction disabled={isEmpty} onPress={onPress} text={t('IPO_ORDER.REVIEW')} />;
}

function Body({ ipo }: { ipo: UpcomingIpo }) {
  const form = useIpoForm(ipo);
  const submit = useSubmit(form);
  useCloseNativeKeyboard();
  // Until then, it would say that there is no money.
  if (!form.isReady) return null;
  return (
    <AmountFrame
      figure={
        <>
          <TypedAmount asset={form.currency} input={form.input} shake={form.shake} />
          <AmountNoteFrame>
            <Note form={form} />
          </AmountNoteFrame>
        </>
      }
      footer={
        <Layout spacingHorizontal={5}>
          <SubmitButton form={form} onPress={submit} />
        </Layout>
      }
      input={form.input}
      maxDecimals={DECIMALS}
      onRefused={form.shake.runFailAnimation}
      onSubmit={submit}
      quickAmounts={<QuickAmounts form={form} />}
    >
      <PaymentMethodButton {...form.choice} />
    </AmountFrame>
  );
}

/** How much of a coming share to pre-order, always in money: its price isn't fixed yet. */
export function IpoDefineView({ params }: { params: DefineRouteParams }) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const share = namedAsset(params, 'receive');
  const ipos = useUpcomingIpos();
  // Two steps: the symbol and class give an id, and the id gives the details. Both arguments are
  // undefined if the route names no asset to receive.
  const { data: ipo } = useUpcomingIpoDetails(
    useResolveIpoIdBySymbol(share?.asset, share?.asset_class),
  );
  const { selectablePaymentMethods } = useSelectPaymentMethod();
  // Once the queries are done, an offering that wasn't found gets the same closed message as one
  // that no longer takes pre-orders.
  return (
    <Screen
      bottomPadding={false}
      hasSafeArea
      header={
        <Screen.NavBar
          onClose={navigation.goBack}
          title={ipo ? t('IPO_ORDER.TITLE', { name: ipo.name }) : undefined}
        />
      }
      testID="IpoDefineView"
    >
      <QueryState
        name="ipo-define"
        query={combineQueries({
          ipos,
          methods: selectablePaymentMethods,
          balances: selectablePaymentMethods.balances,
        })}
        size="screen"
      >
        {() =>
          ipo && isIpoAcceptingPreOrders(ipo.status) ? (
            <Body ipo={ipo} />
          ) : (
            <StateMessage
              body={t('IPO_ORDER.CLOSED.BODY')}
              size="screen"
              title={t('IPO_ORDER.CLOSED.TITLE')}
            />
          )
        }
      </QueryState>
    </Screen>
  );
}
