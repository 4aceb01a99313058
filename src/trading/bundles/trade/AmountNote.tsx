/*
 * Picks the one message below the amount of a bundle trade. The hooks first collect the typed
 * amount, its limits, the quote, the risk and the delisted parts; a chain of early returns then
 * takes the first case that applies. What blocks the trade whatever is typed comes first, then
 * faults of the amount or quote, then hints. The order of the chain matters, as several cases can
 * hold at once.
 */
import { sanitizeAmount, useAmount } from '@frontend/amount-input';
import { Layout, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { Decimal } from 'decimal.js';
import { useRootNavigation } from '../../../base/navigation';
import {
  findDelisting,
  useAssetDelistings,
  useAutoConvertFormatter,
} from '../../../markets/markets';
import {
  defineViewTexts,
  InfoNote,
  PaidOutNote,
  useDelayedMinimumAmountFeedback,
} from '../../trade';

import { useTranslation } from '../texts';
import { useIsBundleInPortfolio } from '../useIsBundleInPortfolio';
import { useUserBundle } from '../useUserBundle';
import { checkBundleAmount } from './amountCheck';
import { BundleFirstBuyInfo } from './BundleFirstBuyInfo';
import { useRiskRatingNotification } from './riskRating';
import { type BundleForm, useQuoteOfTyped } from './useBundleForm';

/**
 * These texts belong to the general trade view. The bundle's own come from the other
 * useTranslation, so AmountNote works with two translators.
 */
const { useTranslation: useDefineTranslation } = defineViewTexts;

/** What is left of a bundle can be worth less than a sale takes, whatever is typed. */
const isTooSmallToSell = ({ isBuy, facts: { bounds, isCappedByLoans } }: BundleForm) =>
  !isBuy && !isCappedByLoans && bounds !== undefined && new Decimal(bounds.max).lt(bounds.min);

/** What is in the customer's bundle, and can only be withdrawn. */
function useDelistedParts({ order, isBuy }: BundleForm): string[] {
  // The holding is read for buys too, as a hook can't be skipped; a buy then yields an empty list,
  // and so does a holding that hasn't loaded. A part without an entry among the delistings is not
  // listed.
  const { data: held } = useUserBundle(order.symbol);
  const delistings = useAssetDelistings();
  const parts = isBuy ? [] : (held?.holdings ?? []);
  return parts
    .filter((part) => findDelisting(delistings, part)?.isDelisted)
    .map(({ asset }) => asset);
}

/**
 * Offers the way out when selling can't give the customer everything. The whole holding is passed
 * on as a number, or 0 while it is unknown.
 */
function TakeApartNote({ form: { order, facts }, text }: { form: BundleForm; text: string }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const takeApart = () =>
    navigation.navigate('UnbundleView', {
      userBundle: { asset: order.symbol },
      amount: Number(facts.held ?? 0),
    });
  return (
    <>
      <InfoNote>{text}</InfoNote>
      <TextLink onPress={takeApart} text={t('BUNDLES.BALANCE.ACTIONS.UNBUNDLE')} />
    </>
  );
}

/**
 * The link goes through the parent navigator, because navigate() tries the nearest one first and
 * would end in the trade's own search.
 */
function NothingLeftNote() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The trade has a search of its own.
  const open = () =>
    navigation
      .getParent<typeof navigation>()
      .navigate('Search', { variant: 'bundleAssetsBlacklist' });
  return (
    <>
      <InfoNote>{t('BUNDLES.DEFINE.NOTHING_LEFT')}</InfoNote>
      <TextLink onPress={open} text={t('BUNDLES.DEFINE.NOTHING_LEFT.CHANGE')} />
    </>
  );
}

/** What is wrong with the amount, or what is worth knowing before the first buy. */
export function AmountNote({ form }: { form: BundleForm }) {
  const { t } = useTranslation();
  const define = useDefineTranslation();
  // Two things are called bounds: this one is the query, with its error and refetch, while
  // facts.bounds holds the limits themselves with min and max.
  const { input, facts, money, bounds, isBuy, order, isMarketClosed, freeNow } = form;
  const sanitizedAmount = sanitizeAmount(useAmount(input));
  // Only the settled state is taken from this hook. The errors are left undefined since
  // checkBundleAmount finds them.
  const { isAmountInputSettled } = useDelayedMinimumAmountFeedback({
    sanitizedAmount,
    errors: undefined,
  });
  const problem = checkBundleAmount(sanitizedAmount, facts);
  // Whoever types "100" has not asked for the "1" that it begins with.
  const isTooEarly = problem?.kind === 'BELOW_MINIMUM' && !isAmountInputSettled;
  // A minimum is rounded up and other amounts down, so that the figure shown can itself be used.
  // With two decimals, a minimum of 10.004 reads 10.01, as 10.00 would still be too little, and a
  // balance of 10.009 reads 10.00. Having no problem counts as isOwn because the same formatter
  // shows freeNow further down.
  const format = useAutoConvertFormatter(money, {
    decimals: 'asset',
    rounding: problem?.kind === 'BELOW_MINIMUM' ? 'up' : 'down',
    isOwn: !problem || problem.kind === 'ABOVE_BALANCE' || problem.kind === 'SECURES_LOANS',
  });
  const isHeld = useIsBundleInPortfolio(order.symbol);
  const { quoteError } = useQuoteOfTyped(form);
  const risk = useRiskRatingNotification(form);
  // Prepared once, since it appears under two other hints as well as alone.
  const riskNote = risk && <InfoNote tone="neutral">{risk.text}</InfoNote>;
  const delisted = useDelistedParts(form);
  // False when nothing is delisted, which lets the text for a sale that is too small step in by
  // ||.
  const keptText =
    delisted.length > 0 && t('BUNDLES.DEFINE.DELISTED', { assets: delisted.join(', ') });
  // The first return has to stay below all hooks of this component.
  if (form.isNothingLeft) return <NothingLeftNote />;
  if (isMarketClosed) {
    return (
      <InfoNote tone="neutral">
        {t(isBuy ? 'BUNDLES.DEFINE.MARKET_CLOSED.BUY' : 'BUNDLES.DEFINE.MARKET_CLOSED.SELL')}
      </InfoNote>
    );
  }
  // Limits loaded earlier stay in use when a later request fails; only without them is the
  // customer asked to retry.
  if (bounds.isError && !bounds.data) {
    return (
      <>
        <InfoNote tone="negative">{define.t('PTL.INPUT.ERRORS.LIMITS_FAILED')}</InfoNote>
        <TextLink onPress={() => void bounds.refetch()} text={define.t('COMMON.RETRY')} />
      </>
    );
  }
  // Must come before the check for a sale that is too small: an empty bundle could pass that one
  // too, and would then offer to take apart nothing. An undefined holding isn't known yet and
  // doesn't count as empty.
  if (!isBuy && facts.held !== undefined && new Decimal(facts.held).isZero())
    return <InfoNote>{t('BUNDLES_V2.UNBUNDLE.EMPTY')}</InfoNote>;
  // Holds for a sale whose maximum lies below its minimum, such as 0.42 against 1; equal limits
  // still allow one amount. A maximum that loans hold down is left out, as the bundle itself may
  // be large enough.
  if (isTooSmallToSell(form)) {
    return <TakeApartNote form={form} text={keptText || t('BUNDLES.DEFINE.TOO_SMALL_TO_SELL')} />;
  }
  // The key is put together from the kind, so a new kind from checkBundleAmount needs a text under
  // PTL.INPUT.ERRORS. A limit of zero selects the "none" context instead of naming a zero amount.
  if (problem && !isTooEarly) {
    return (
      <InfoNote tone="negative">
        {define.t(`PTL.INPUT.ERRORS.${problem.kind}`, {
          amount: format(problem.amount),
          context: new Decimal(problem.amount).isZero() ? 'none' : undefined,
        })}
      </InfoNote>
    );
  }
  // Placed after the amount's own problem, which tells the customer more directly what to change.
  if (quoteError) {
    return <InfoNote tone="negative">{define.t('PTL.INPUT.ERRORS.QUOTE_FAILED')}</InfoNote>;
  }
  // An amount equal to freeNow passes; only more than that brings the hint. It is neutral in tone
  // and leaves room for the risk note below.
  if (freeNow !== undefined && Number(sanitizedAmount) > freeNow) {
    return (
      <Layout gap={1}>
        <InfoNote tone="neutral">
          {define.t('PTL.INPUT.INFO.SECURES_LOANS_NOW', {
            amount: format(freeNow),
            context: freeNow === 0 ? 'none' : undefined,
          })}
        </InfoNote>
        {riskNote}
      </Layout>
    );
  }
  // Missing money is a hint here and not an error, so the risk note is shown with it rather than
  // hidden by it.
  if (form.lacksMoneyFor(sanitizedAmount)) {
    return (
      <Layout gap={1}>
        <InfoNote tone="neutral">{define.t('PTL.INPUT.INFO.NOT_FUNDED_YET')}</InfoNote>
        {riskNote}
      </Layout>
    );
  }
  if (riskNote) return riskNote;
  // Reached by sales only, as buys have no delisted parts. The sale remains possible, and the link
  // offers the rest.
  if (keptText) return <TakeApartNote form={form} text={keptText} />;
  if (!isBuy) return <PaidOutNote currency={money.asset} />;
  // A customer who already holds the bundle gets no introduction to it.
  return isHeld ? null : <BundleFirstBuyInfo symbol={order.symbol} />;
}
