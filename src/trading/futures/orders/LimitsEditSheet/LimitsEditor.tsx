/*
 * Shows two rulers on which a take-profit and a stop-loss are picked as moves of the price in per
 * cent. The editor holds the picked pair as a draft and builds the list of choices for each ruler
 * once. Each picker turns its move into a trigger price and, where known, a gain or loss in
 * dollars. Nothing leaves the editor until the save button hands the whole pair to `onSave`;
 * sending, closing and failure texts are up to the caller.
 */
import { useIsDense } from '@frontend/design-system-core';
import {
  Actions,
  Badge,
  BottomSheet,
  Button,
  Card,
  ErrorNotice,
  Layout,
  MainAction,
  Text,
  TextTooltip,
} from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  useFormattedNumber,
  usePercentFormatter,
  usePriceFormatter,
} from '@frontend/formatting-core';
import { useState } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { DarkTheme } from '../../../../base/theme';

import { getMaxLossValues, getMaxProfitValues, type LimitChoice } from '../limits/limitValues';
import { HorizontalRulerPicker } from './HorizontalRulerPicker';
import { useTranslation } from './texts';
import { getTriggerPrice } from './triggerPrice';

/**
 * Holds the header's height when the line with the result is missing, as it is without a
 * take-profit.
 */
const HEADER_MIN_HEIGHT = 47;
/** In a low window, the button below would else lie half outside. */
const DENSE_CARD = { gap: 1, paddingSize: 'sm' } as const;

/**
 * Plain numbers without a null case, so callers can find a changed limit with `===`, which holds
 * for Infinity too.
 */
export interface Limits {
  /** Moves of the price in per cent. Infinity is no take-profit. */
  stopLoss: number;
  takeProfit: number;
}

interface Subject {
  side: 'buy' | 'sell';
  /**
   * Shown in the badge, and also decides which stop-losses are offered.
   */
  leverage: number;
  /** From which the moves count. */
  price: number;
  /** The gain or loss in dollars once the price has moved that far; missing while unknown. */
  resultAt: (move: number) => number | undefined;
  /** Of a position that is open, which hidden balances hide. */
  isOpen?: boolean;
}

/**
 * `value` should be exactly one of the `choices`, as it is looked up by equality.
 */
interface LimitPickerProps extends Subject {
  kind: 'STOP_LOSS' | 'TAKE_PROFIT';
  choices: readonly LimitChoice[];
  value: number;
  onChange: (value: number) => void;
}

const SHEETS = {
  STOP_LOSS: 'MaxLossExplanationSheet',
  TAKE_PROFIT: 'MaxProfitExplanationSheet',
} as const;

/**
 * Infinity is no integer, so it needs its own test to get a long mark and a text. A choice of 2.5
 * gets a short mark without one.
 */
const isWholePercent = ({ value }: LimitChoice) =>
  Number.isInteger(value) || !Number.isFinite(value);

function LimitPicker({ kind, choices, value, onChange, ...subject }: LimitPickerProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { side, price, resultAt, isOpen } = subject;
  const formatUsd = useAssetFormatter('USD', { sign: 'always', isOwn: isOpen });
  const formatPrice = usePriceFormatter('USD', { like: price });
  const formatPercent = usePercentFormatter({ sign: 'exceptZero' });
  const isNone = !Number.isFinite(value);
  // Without a limit there is no move to reckon with; Infinity would give an endless gain.
  const result = isNone ? undefined : resultAt(value);
  const label = t(`FUTURES.LIMITS.${kind}`);
  // The formatter is given a fraction: a move of 5 goes in as 0.05.
  const textOf = (choice: LimitChoice) =>
    Number.isFinite(choice.value) ? formatPercent(choice.value / 100) : t('FUTURES.LIMITS.NONE');
  // This is -1 if the value isn't among the choices, and the ruler then stands at its first mark.
  const selected = choices.findIndex((choice) => choice.value === value);
  // A place outside the list, or an empty list, gives undefined and changes nothing.
  const jumpTo = (choice: LimitChoice | undefined) => choice && onChange(choice.value);
  // The left button takes the first choice and the right one the last. Their labels hold only
  // while the take-profits begin with none and the stop-losses run from the nearest to the widest.
  // `useIsDense` is the test of the condition, so it runs in every render, as a hook must.
  return (
    <Card {...(useIsDense() ? DENSE_CARD : { gap: 3 })} testID={`Limit-${kind}`}>
      <Layout align="center" horizontal justify="between" style={{ minHeight: HEADER_MIN_HEIGHT }}>
        <TextTooltip onPress={() => navigation.navigate(SHEETS[kind])}>{label}</TextTooltip>
        <Layout align="end" shrink>
          {result !== undefined && (
            <Text tone={result < 0 ? 'negative' : 'positive'} type="label1">
              {formatUsd(result)}
            </Text>
          )}
          <Text tone="neutral" type="body3">
            {isNone
              ? t('FUTURES.LIMITS.NO_TAKE_PROFIT')
              : t('FUTURES.LIMITS.AT_PRICE', {
                  move: formatPercent(value / 100),
                  price: formatPrice(getTriggerPrice(price, value, side)),
                })}
          </Text>
        </Layout>
      </Layout>
      <HorizontalRulerPicker
        accessibilityLabel={label}
        choices={choices}
        isMajor={isWholePercent}
        onSelect={(place) => jumpTo(choices[place])}
        selected={Math.max(0, selected)}
        testID={`Ruler-${kind}`}
        textOf={textOf}
      />
      <Layout horizontal justify="between">
        <Button
          emphasis="none"
          onPress={() => jumpTo(choices[0])}
          size="sm"
          text={t(kind === 'TAKE_PROFIT' ? 'FUTURES.LIMITS.NONE' : 'FUTURES.LIMITS.NEAREST')}
          tone="neutral"
        />
        <Button
          emphasis="none"
          onPress={() => jumpTo(choices.at(-1))}
          size="sm"
          text={t('FUTURES.LIMITS.WIDEST')}
          tone="neutral"
        />
      </Layout>
    </Card>
  );
}

interface LimitsEditorProps extends Subject {
  initial: Limits;
  onSave: (limits: Limits) => void;
  isSaving?: boolean;
  failure?: string;
  /** In dollars, for a position whose loss so far counts too. */
  largestLoss?: number;
}

/** What was set stays a choice, also where it is between two steps or too wide by now. */
function getChoices({
  initial,
  largestLoss,
  leverage,
  resultAt,
}: Omit<LimitsEditorProps, 'onSave'>) {
  // With a gain so far of -20 dollars, a cost of 1000 and a largest loss of 80, a move of -6 gives
  // -80 and stays, while -7 gives -90 and goes. An unknown result counts as 0, so it rules out no
  // choice.
  const isBearable = ({ value }: LimitChoice) =>
    largestLoss === undefined || (resultAt(value) ?? 0) >= -largestLoss;
  // Only losses are filtered. The limits set before go into both lists, so that the rulers can
  // start on them.
  return {
    takeProfit: getMaxProfitValues(initial.takeProfit),
    stopLoss: getMaxLossValues(leverage, initial.stopLoss).filter(
      (choice) => choice.value === initial.stopLoss || isBearable(choice),
    ),
  };
}

/** Where a position closes by itself, for better and for worse. */
export function LimitsEditor(props: LimitsEditorProps) {
  // What is left in `subject` is what both pickers share; the rest concerns the editor alone.
  const { initial, onSave, isSaving, failure, largestLoss, ...subject } = props;
  const leverage = useFormattedNumber(subject.leverage);
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // `initial` counts in the first render only, so a later one doesn't undo what the user has
  // picked.
  const [limits, setLimits] = useState(initial);
  // Fixed while the editor is open: the results may change with the market, and a list that grew
  // or shrank would put other choices under the same places on the ruler.
  const [choices] = useState(() => getChoices(props));
  // Each picker changes its own field of the latest draft, so neither overwrites the other's
  // choice. Saving passes on the pair even if nothing was changed.
  return (
    <DarkTheme>
      <BottomSheet isScreensPanel scrollable title={t('FUTURES.LIMITS.TITLE')}>
        <Layout gap={4} spacingHorizontal={5} spacingTop={3} testID="LimitsEditSheet">
          <Layout align="center" horizontal justify="between">
            <TextTooltip
              onPress={() => navigation.navigate('AutoCloseExplanationSheet')}
              tone="neutral"
              type="body2"
            >
              {t('FUTURES.LIMITS.HOW_IT_WORKS')}
            </TextTooltip>
            <Badge
              emphasis="low"
              text={t('FUTURES.LIMITS.LEVERAGE', { leverage })}
              tone="neutral"
            />
          </Layout>
          <LimitPicker
            {...subject}
            choices={choices.takeProfit}
            kind="TAKE_PROFIT"
            onChange={(takeProfit) => setLimits((latest) => ({ ...latest, takeProfit }))}
            value={limits.takeProfit}
          />
          <LimitPicker
            {...subject}
            choices={choices.stopLoss}
            kind="STOP_LOSS"
            onChange={(stopLoss) => setLimits((latest) => ({ ...latest, stopLoss }))}
            value={limits.stopLoss}
          />
          <ErrorNotice text={failure} />
        </Layout>
        <Actions>
          <MainAction
            loading={isSaving}
            onPress={() => onSave(limits)}
            text={t('FUTURES.LIMITS.SAVE')}
          />
        </Actions>
      </BottomSheet>
    </DarkTheme>
  );
}
