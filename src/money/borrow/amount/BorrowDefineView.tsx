/*
 * Lets the customer choose how much to borrow and for how long, and tells the cost. The text in
 * `input` is the one source of the amount: keypad, slider, step buttons and a real keyboard all
 * write to it, and useBorrowAmount reads it back. That hook validates the amount, has it simulated
 * after a short pause, and returns the `entry` that the view and its note draw from. The parent
 * therefore has to call it with the same input, range, asset and term that it gives to the view.
 */
import {
  type AmountInput,
  AmountKeypad,
  TypedFigure,
  useAmount,
  useShake,
} from '@frontend/amount-input';
import { parseOptionalNumber } from '@frontend/consumer-loans';
import type { IconComponent } from '@frontend/design-system-core';
import { Minus, Plus } from '@frontend/design-system-icons';
import {
  CircleIcon,
  Layout,
  SegmentedControl,
  Text,
  TextLink,
  Touchable,
  useTypedKeys,
} from '@frontend/design-system-ui-kit-mobile';
import { toPlainText, usePercentFormatter } from '@frontend/formatting-core';
import { useDebouncedValue, usePressFromStart } from '@frontend/hooks';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { useBorrowFeeDisplayExperiment, useBorrowHeadlineExperiment } from '../borrowExperiments';
import { useLoanAmountFormatter } from '../LoanCentre/useLoanAmountFormatter';
import { useBorvikSimulation } from '../offers/useBorvikSimulation';
import { stepAmount, toAmount, toProgress, truncateToTwoDecimals } from './amountSteps';
import { BorrowSlider } from './BorrowSlider';
import { useTranslation } from './texts';
import type { BorrowRange } from './useBorrowRange';
import { useBorrowValidation } from './useBorrowValidation';
import { useRepeatingPress } from './useRepeatingPress';

/**
 * How long the amount must rest before it is simulated, so that dragging or typing doesn't ask for
 * a price at every change.
 */
const SIMULATES_AFTER_MS = 300;
/**
 * Takes a share of the free height. The zero minimum lets the area shrink below the height of its
 * content.
 */
const FILLING = { flex: 1, minHeight: 0 };

interface StepButtonProps {
  icon: IconComponent;
  label: string;
  onStep: () => void;
}

/**
 * Holding the button goes through useRepeatingPress, so `onStep` can run more than once in a press
 * and should work from the latest amount.
 */
function StepButton({ icon, label, onStep }: StepButtonProps) {
  const { onPressIn, onPressOut } = useRepeatingPress(onStep);
  return (
    <Touchable {...usePressFromStart(onPressIn, onPressOut)} accessibilityLabel={label}>
      <CircleIcon emphasis="low" icon={icon} size="sm" tone="primary" />
    </Touchable>
  );
}

/** The typed amount, what is wrong with it, and what it would cost. */
export function useBorrowAmount(
  input: AmountInput,
  range: BorrowRange,
  loan: { borrowAsset: string; termInDays: number },
) {
  const text = useAmount(input);
  // Text that can't be read as a number counts as 0, and so does an empty field.
  const amount = parseOptionalNumber(text) ?? 0;
  const simulated = useDebouncedValue(amount, SIMULATES_AFTER_MS);
  const simulation = useBorvikSimulation({
    asset: loan.borrowAsset,
    amount: simulated,
    termInDays: loan.termInDays,
  });
  // Tells whether the simulation belongs to the amount on screen. When 25 becomes 250, `simulated`
  // stays at 25 for 300 ms and this is false; it remains false while the new simulation loads.
  const isCurrent = simulated === amount && !simulation.isLoading;
  // Gets the typed text, not the number. The required margin is held back until it is current, or
  // a new amount would be judged by the margin of the one before.
  const validation = useBorrowValidation({
    ...range,
    amount: text,
    requiredMargin: isCurrent ? simulation.requiredMargin : undefined,
  });
  // Either the simulated total or a known rate for this term is enough to count as a price.
  const isPriced =
    simulation.costs.total !== undefined || range.rates?.[loan.termInDays] !== undefined;
  return {
    text,
    amount,
    simulation,
    isCurrent,
    ...validation,
    /** Nobody can be asked to borrow at a price that isn't told. */
    isPriceMissing: simulation.isError || (validation.isValid && isCurrent && !isPriced),
  };
}

/**
 * Derived from the hook, so that the view's `entry` follows its result without a second
 * definition.
 */
export type BorrowAmount = ReturnType<typeof useBorrowAmount>;

function AmountNote({
  range,
  entry,
  borrowAsset,
  termInDays,
}: Pick<BorrowDefineViewProps, 'range' | 'entry' | 'borrowAsset' | 'termInDays'>) {
  const { t } = useTranslation();
  const format = useLoanAmountFormatter(borrowAsset);
  // Rounded towards the inside of the range, as is the maximum below. A minimum of 10.001 written
  // as 10.00 would name an amount that is still too small.
  const formatMinimum = useLoanAmountFormatter(borrowAsset, { rounding: 'up' });
  const formatMaximum = useLoanAmountFormatter(borrowAsset, { rounding: 'down', isOwn: true });
  const { isBreakdown } = useBorrowFeeDisplayExperiment();
  const { errorState, isCurrent, isValid, simulation } = entry;
  // The order matters: a faulty amount is reported before a missing price, because a failed
  // simulation sets `isPriceMissing` whether the amount is valid or not. Costs come last.
  if (errorState !== 'none') {
    const values = {
      min: formatMinimum(range.minBorrow),
      max: formatMaximum(range.maxBorrow),
    };
    return (
      <Text accessibilityRole="alert" textAlign="center" tone="negative" type="body2">
        {t(`BORROW_FLOW.AMOUNT.ERROR.${errorState}`, values)}
      </Text>
    );
  }
  if (entry.isPriceMissing) {
    return (
      <Layout accessibilityRole="alert" align="center">
        <Text textAlign="center" tone="negative" type="body2">
          {t('BORROW_FLOW.AMOUNT.COST_FAILED')}
        </Text>
        <TextLink onPress={() => void simulation.refetch()} text={t('COMMON.RETRY')} />
      </Layout>
    );
  }
  // A missing total becomes 0, which leads to the "up to" text below instead of a cost of nothing.
  const { fee, total = 0 } = simulation.costs;
  const days = String(termInDays);
  // Interest is what the total leaves after the fee: a total of 12 with a fee of 2 gives 10.
  // Without a known fee, just the total is told.
  const costText =
    isBreakdown && fee !== undefined
      ? t('BORROW_FLOW.AMOUNT.COST_BREAKDOWN', {
          days,
          fee: format(fee),
          interest: format(total - fee),
        })
      : t('BORROW_FLOW.AMOUNT.COST_TOTAL', { days, total: format(total) });
  // The cost is shown for a valid amount whose simulation is current. In between, the note falls
  // back to the maximum, so an outdated cost never stands beside a new amount.
  return (
    <Text aria-live="polite" textAlign="center" tone="neutral" type="body2">
      {isValid && isCurrent && total > 0
        ? costText
        : t('BORROW_FLOW.AMOUNT.UP_TO', { amount: formatMaximum(range.maxBorrow) })}
    </Text>
  );
}

interface BorrowDefineViewProps {
  input: AmountInput;
  range: BorrowRange;
  entry: BorrowAmount;
  borrowAsset: string;
  termInDays: number;
  onTermChange: (days: number) => void;
}

/** The amount is dragged, stepped or, after a press on it, typed. A real keyboard needs no press. */
export function BorrowDefineView({
  input,
  range,
  entry,
  borrowAsset,
  termInDays,
  onTermChange,
}: BorrowDefineViewProps) {
  const { t } = useTranslation();
  const { verb } = useBorrowHeadlineExperiment();
  const [isTyping, setIsTyping] = useState(false);
  const shake = useShake();
  const format = useLoanAmountFormatter(borrowAsset);
  const formatRate = usePercentFormatter();
  const limits = { min: range.minBorrow, max: range.maxBorrow };
  // Undefined when the range has no rate for this term, and then the rate line is left out.
  const rate = range.rates?.[termInDays];
  // Slider and steps both write through here. The amount is cut to two decimals, not rounded, so
  // it can't rise past the maximum on the way. Zero or less clears the field.
  const set = (amount: number) =>
    input.set(amount > 0 ? (toPlainText(truncateToTwoDecimals(amount)) ?? '') : '');
  // Steps start from the amount on screen, not from the delayed one, so quick presses add up.
  const step = (direction: 1 | -1) => set(stepAmount(entry.amount, direction, limits));

  const frame = useRef<View>(null);
  // The first digit on a real keyboard replaces the amount and opens typing. A 0 is ignored, as no
  // amount starts with it here. Once typing is on, keys are declined, or each digit would replace
  // the whole amount again.
  useTypedKeys(frame, (key) => {
    if (isTyping || !/^[1-9]$/.test(key)) return false;
    input.set(key);
    setIsTyping(true);
    return true;
  });

  // Keypad and slider take turns in the same space, and switching keeps the amount, since both
  // work on `input`. The slider's position is measured against the maximum alone, while a dragged
  // position is turned into an amount with both limits.
  return (
    <Layout ref={frame} gap={4} spacingBottom={3} style={FILLING}>
      <Text accessibilityRole="header" textAlign="center" tone="neutral">
        {t(`BORROW_FLOW.AMOUNT.TITLE.${verb}`)}
      </Text>
      <Touchable
        accessibilityHint={t(`BORROW_FLOW.AMOUNT.${isTyping ? 'DRAG' : 'TYPE'}`)}
        onPress={() => setIsTyping(!isTyping)}
        testID="BorrowAmount"
      >
        <TypedFigure format={format} hasCaret={isTyping} style={shake.style} text={entry.text} />
      </Touchable>
      <Layout align="center" gap={4} horizontal justify="between">
        <StepButton icon={Minus} label={t('BORROW_FLOW.AMOUNT.LESS')} onStep={() => step(-1)} />
        <Layout flex>
          <AmountNote {...{ range, entry, borrowAsset, termInDays }} />
        </Layout>
        <StepButton icon={Plus} label={t('BORROW_FLOW.AMOUNT.MORE')} onStep={() => step(1)} />
      </Layout>
      {isTyping ? (
        <Layout justify="end" style={FILLING}>
          <AmountKeypad
            input={input}
            maxDecimals={2}
            onRefused={shake.runFailAnimation}
            variant="numeric"
          />
        </Layout>
      ) : (
        <Layout justify="center" style={FILLING}>
          <BorrowSlider
            accessibilityLabel={t('BORROW_FLOW.AMOUNT.LABEL')}
            emitValue={(progress) => set(toAmount(progress, limits))}
            onStep={step}
            value={toProgress(entry.amount, range.maxBorrow)}
            valueText={format(entry.amount)}
          />
        </Layout>
      )}
      <Layout gap={2}>
        <Layout horizontal justify="between">
          <Text type="label2">{t('BORROW_FLOW.AMOUNT.TERM')}</Text>
          {rate !== undefined && (
            <Text tone="neutral" type="body2">
              {t('BORROW_FLOW.AMOUNT.RATE', { rate: formatRate(rate) })}
            </Text>
          )}
        </Layout>
        <SegmentedControl
          accessibilityLabel={t('BORROW_FLOW.AMOUNT.TERM')}
          emphasis="high"
          items={range.termChoices.map((days) => ({
            id: String(days),
            label: t('BORROW_FLOW.AMOUNT.TERM_SHORT', { days: String(days) }),
            accessibilityLabel: t('BORROW_FLOW.AMOUNT.TERM_DAYS', { days: String(days) }),
          }))}
          onChange={(days) => onTermChange(Number(days))}
          value={String(termInDays)}
        />
      </Layout>
    </Layout>
  );
}
