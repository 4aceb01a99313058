/*
 * Explains a converting method before it is used: the conversion, whose account it must be, the
 * time it takes and what it costs. The hook collects the method, its rate and the margin, builds a
 * list with gaps where something is not known, and gives what remains to the instructions of the
 * deposit frame. That frame serves withdrawals too; the mode picks which family of texts is read.
 * The choice of the fee text is left to buildFeeItem, which works from its arguments alone.
 */
import { Bank, Clock, Percentage, Trade } from '@frontend/design-system-icons';
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { FundingMode } from '../../../core/constants';
import type { InstructionItem, OneFundingScreenProps } from '../../../core/kit';
import { normalizeOneFundingAssetName } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { useFxBaseCurrency } from '../../data/fxRate/useFxBaseCurrency';
import { useFxRateOfMethod } from '../../data/fxRate/useFxRate';
import { useDepositFrame } from '../deposits';
import { OtherWays, useFormattedFxMargin } from '../shared';
import { useDisclaimerTextOfPayAmigo } from './notes';
import { useTranslation } from './texts';

const DEPOSIT = 'OneFunding.FxInstructions.Deposit';
const WITHDRAWAL = 'OneFunding.FxInstructions.Withdrawal';

/**
 * Spells out to six keys for deposits and two for withdrawals, so buildFeeItem needs a translate
 * function for just these. The keys follow the two constants above.
 */
type FeeKey =
  | `${typeof DEPOSIT}.${'NoFee' | 'FeeFirstFree' | 'Fee'}${'Title' | 'Text'}`
  | `${typeof WITHDRAWAL}.Fee${'Title' | 'Text'}`;

interface MethodFee {
  isWithdrawal: boolean;
  hasFee: boolean;
  isFirstDepositFree: boolean;
  /**
   * Text that is ready to be shown. An empty one is treated like a missing one.
   */
  fee: string | undefined;
}

/** What the method costs; nothing for a withdrawal without a fee, or a fee that has no text. */
export function buildFeeItem(
  t: Translate<FeeKey>,
  { isWithdrawal, hasFee, isFirstDepositFree, fee }: MethodFee,
  { depositNoFeeOverride }: { depositNoFeeOverride?: { title: string; text: string } } = {},
): InstructionItem | undefined {
  const toItem = (title: string, text?: string): InstructionItem => ({
    title,
    text,
    icon: { type: 'VDSIcon', vdsIcon: Percentage, circle: true },
  });
  // Decided first, so without a fee neither the first free deposit nor the fee text is looked at.
  // An override replaces the title and the text together, never one of them.
  if (!hasFee) {
    if (isWithdrawal) return undefined;
    const { title, text } = depositNoFeeOverride ?? {
      title: t(`${DEPOSIT}.NoFeeTitle`),
      text: t(`${DEPOSIT}.NoFeeText`),
    };
    return toItem(title, text);
  }
  // The title holds even when the fee has no text; only the sentence that would name the fee is
  // left out. For a withdrawal the flag has no effect.
  if (!isWithdrawal && isFirstDepositFree) {
    const text = fee ? t(`${DEPOSIT}.FeeFirstFreeText`, { fee }) : undefined;
    return toItem(t(`${DEPOSIT}.FeeFirstFreeTitle`), text);
  }
  if (!fee) return undefined;
  // For a withdrawal the fee is named in the title only, for a deposit it is passed to the title
  // and the text.
  return isWithdrawal
    ? toItem(t(`${WITHDRAWAL}.FeeTitle`, { fee }), t(`${WITHDRAWAL}.FeeText`))
    : toItem(t(`${DEPOSIT}.FeeTitle`, { fee }), t(`${DEPOSIT}.FeeText`));
}

/** Read once for each method. */
export function useFxMethodInstructionsScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const { method, asset, loading, instructions } = useDepositFrame();
  const base = normalizeOneFundingAssetName(useFxBaseCurrency(method?.asset) ?? asset);
  const rate = useFxRateOfMethod(method).data;
  const margin = useFormattedFxMargin(rate);
  const disclaimer = useDisclaimerTextOfPayAmigo();
  // Has to stay below the hooks, since React needs the same ones in the same order at each render.
  // That is why they are given a method that may still be undefined.
  if (!method) return loading;

  const { mode, fees, texts } = method;
  const isWithdrawal = mode === FundingMode.Withdraw;
  const prefix = isWithdrawal ? WITHDRAWAL : DEPOSIT;
  // Where there is no fee, what it costs is in the rate.
  const isFeeKnown = texts.feeEquationTag !== undefined && (fees.hasAnyFees || rate !== undefined);
  // What is undefined here is filtered out below. Without fees and with the rate still loading,
  // the fee item is left out; once the rate is there, it says that nothing comes on top of the
  // margin, or that there is no fee if no margin can be shown.
  const items: (InstructionItem | undefined)[] = [
    {
      icon: { type: 'VDSIcon', vdsIcon: Trade },
      title: t(`${prefix}.ConversionTitle`, { asset, base }),
      text: t(`${prefix}.ConversionText`),
    },
    {
      icon: { type: 'VDSIcon', vdsIcon: Bank },
      title: t('OneFunding.FxInstructions.OwnNameTitle'),
      text: t('OneFunding.FxInstructions.OwnNameText'),
    },
    texts.processingTime
      ? {
          icon: { type: 'VDSIcon', vdsIcon: Clock },
          title: texts.processingTime,
          text: t('OneFunding.FxInstructions.TimeText'),
        }
      : undefined,
    isFeeKnown
      ? buildFeeItem(
          t,
          {
            isWithdrawal,
            hasFee: fees.hasAnyFees,
            isFirstDepositFree: texts.firstDepositFreeTag !== undefined,
            fee: texts.feeEquation,
          },
          {
            depositNoFeeOverride: margin
              ? {
                  title: t(`${DEPOSIT}.NoFeeOnTopTitle`),
                  text: t(`${DEPOSIT}.NoFeeOnTopText`, { margin }),
                }
              : undefined,
          },
        )
      : undefined,
  ];
  const screen = instructions(
    'methodInstructions',
    items.filter((item) => item !== undefined),
  );
  // The new bottom content replaces that of the frame's screen, so the latter has to be rendered
  // again inside it or it would be lost.
  return {
    ...screen,
    title: t('OneFunding.FxInstructions.Title'),
    bodyBottomContent: (
      <>
        {method.name.startsWith('PayAmigo') && (
          <Text textAlign="center" tone="neutral" type="body3">
            {disclaimer}
          </Text>
        )}
        {screen.bodyBottomContent}
        <OtherWays />
      </>
    ),
  };
}
