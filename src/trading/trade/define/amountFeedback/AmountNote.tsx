import { TextLink } from '@frontend/design-system-ui-kit-mobile';
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import type { ReactNode } from 'react';
import { useStackNavigation } from '../../../../base/navigation';
import { accessibilityLabels } from '../../../../components/accessibilityLabels';
import { useAutoConvertFormatter } from '../../../../markets/markets';

import { InfoNote } from '../../panels/InfoNote';
import { useInfoPanels } from '../../panels/useInfoPanels';
import { useInstantBuyBankTransferMessageVariant } from '../experiments';
import { AmountNoteFrame } from '../form/AmountFrame';
import { assetOn, fundingTypeOf, pairOf } from '../form/trade';
import type { DefineForm } from '../form/useDefineForm';
import { useTranslation } from '../texts';
import { useAmountFeedback } from './AmountFeedback';
import { BankOffer } from './BankOffer';
import type { Note } from './chooseNote';
import { GetHigherLimitsNote } from './GetHigherLimitsNote';

const TEXTS = {
  aboveBalance: 'PTL.INPUT.ERRORS.ABOVE_BALANCE',
  aboveBuyingLimit: 'PTL.INPUT.ERRORS.ABOVE_BUYING_LIMIT',
  aboveMaximum: 'PTL.INPUT.ERRORS.ABOVE_MAXIMUM',
  belowMinimum: 'PTL.INPUT.ERRORS.BELOW_MINIMUM',
  securesLoans: 'PTL.INPUT.ERRORS.SECURES_LOANS',
  securesLoansNow: 'PTL.INPUT.INFO.SECURES_LOANS_NOW',
  tooPrecise: 'PTL.INPUT.ERRORS.TOO_PRECISE',
  onlyDust: 'PTL.INPUT.ERRORS.ONLY_DUST',
  assetUnavailable: 'PTL.INPUT.ERRORS.ASSET_UNAVAILABLE',
  pairUnavailable: 'PTL.INPUT.ERRORS.PAIR_UNAVAILABLE',
  limitsFailed: 'PTL.INPUT.ERRORS.LIMITS_FAILED',
  tooSmall: 'PTL.INPUT.ERRORS.TOO_SMALL',
  tooLarge: 'PTL.INPUT.ERRORS.TOO_LARGE',
  tooOften: 'PTL.INPUT.ERRORS.TOO_OFTEN',
  quoteFailed: 'PTL.INPUT.ERRORS.QUOTE_FAILED',
  notFundedYet: 'PTL.INPUT.INFO.NOT_FUNDED_YET',
  balanceUnknown: 'PTL.INPUT.INFO.BALANCE_UNKNOWN',
} as const satisfies Record<Note['kind'], string>;

/** Their amounts are what the customer has. */
const OF_BALANCE: readonly Note['kind'][] = ['aboveBalance', 'securesLoans', 'securesLoansNow'];

const NEUTRAL: readonly Note['kind'][] = ['notFundedYet', 'securesLoansNow', 'balanceUnknown'];

type LimitSheet = 'TradeCardBuyingLimit' | 'TradeWalletPayBuyingLimit' | 'TradeACHPlaidBuyingLimit';

const LIMIT_SHEETS: Record<string, LimitSheet | undefined> = {
  creditCard: 'TradeCardBuyingLimit',
  apple: 'TradeWalletPayBuyingLimit',
  google: 'TradeWalletPayBuyingLimit',
  achPlaid: 'TradeACHPlaidBuyingLimit',
};

function BankTransferHint() {
  const { t } = useTranslation();
  const variant = useInstantBuyBankTransferMessageVariant();
  if (variant === NOT_IN_EXPERIMENT || variant === 'control') return null;
  return <InfoNote tone="neutral">{t('PTL.INPUT.INFO.BANK_TRANSFER')}</InfoNote>;
}

function NoteText({ form, note }: { form: DefineForm; note: Note }) {
  const { t } = useTranslation();
  const { trade, limits } = form;
  const { base, quote } = pairOf(trade);
  const panels = useInfoPanels({
    tradeType: trade.tradeType,
    asset: base,
    quote: trade.tradeType === 'convert' ? base : quote,
  });
  const { amountAsset } = useAmountFeedback().entry;
  const format = useAutoConvertFormatter(assetOn(trade, amountAsset), {
    decimals: 'asset',
    rounding: note.kind === 'belowMinimum' ? 'up' : 'down',
    isOwn: OF_BALANCE.includes(note.kind),
  });
  const navigation = useStackNavigation<'Trade'>();
  const limitSheet = LIMIT_SHEETS[fundingTypeOf(trade)];
  const assetName = trade.spendAsset?.asset ?? '';
  const explainLoans = () => panels.openAvailableToTradePanel('loan');
  const explain: Partial<Record<Note['kind'], () => void>> = {
    aboveBalance: panels.openAvailableInfoPanel,
    aboveBuyingLimit: limitSheet && (() => navigation.navigate(limitSheet, { assetName })),
    aboveMaximum: () => navigation.navigate('PtlMaximumLimit', { type: trade.tradeType }),
    securesLoans: explainLoans,
    securesLoansNow: explainLoans,
    quoteFailed: panels.openGenericPtlErrorPanel,
  };
  const isEmpty = 'amount' in note && Number(note.amount) === 0;
  const isOfResult = !isEmpty && OF_BALANCE.includes(note.kind) && amountAsset === 'receive';
  const text = t(TEXTS[isOfResult ? 'aboveBalance' : note.kind], {
    amount: 'amount' in note ? format(note.amount) : '',
    context: (isEmpty && 'none') || (isOfResult && 'result') || undefined,
    decimals: 'decimals' in note ? note.decimals : 0,
  });

  return (
    <>
      <InfoNote
        onPress={explain[note.kind]}
        tone={NEUTRAL.includes(note.kind) ? 'neutral' : 'negative'}
      >
        {text}
      </InfoNote>
      {note.kind === 'limitsFailed' && (
        <TextLink onPress={limits.refetch} text={t('COMMON.RETRY')} />
      )}
      {note.kind === 'onlyDust' && (
        <TextLink
          onPress={() => navigation.navigate('DustSweep')}
          text={t('PTL.INPUT.INFO.SWEEP_DUST')}
        />
      )}
      {note.kind === 'aboveBalance' && trade.tradeType === 'buy' && <BankOffer form={form} />}
      {note.kind === 'aboveBuyingLimit' && (
        <>
          <GetHigherLimitsNote hasError />
          <BankTransferHint />
        </>
      )}
    </>
  );
}

const OVERRULED = {
  custom: 'PTL.INPUT.INFO.NO_TARGET_PRICE',
  recurring: 'PTL.INPUT.INFO.NO_RECURRING',
} as const;

/** What is wrong with the amount, or worth knowing of it; else `children`. */
export function AmountNote({ form, children }: { form: DefineForm; children?: ReactNode }) {
  const { t } = useTranslation();
  const { note } = useAmountFeedback();
  const { overruledType } = form.schedule;
  const usual = overruledType ? (
    <InfoNote tone="warning">{t(OVERRULED[overruledType])}</InfoNote>
  ) : (
    children
  );
  return (
    <AmountNoteFrame testID={accessibilityLabels.TradeInput.tradeInputMsg}>
      {note ? <NoteText form={form} note={note} /> : usual}
    </AmountNoteFrame>
  );
}
