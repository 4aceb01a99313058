/*
 * Lays out the chart's interval choice, the hint and the two step buttons around it. The simple
 * editor keeps only the hint. Steps and the hint's fading go through the shared editor object,
 * while the chosen interval belongs to the parent and is passed straight on.
 */
import type { AssetChartIntervalKey } from '@frontend/asset-stats';
import { Minus, Plus } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ChartIntervals } from '../chart';
import { StepButton } from './input/PriceControlButton';
import { useTranslation } from './texts';
import type { PriceTargetEditor } from './usePriceTargetEditor';

/**
 * The editor opens on 1M, so that key has to stay in this list to appear as chosen.
 */
const INTERVALS = ['24H', '1W', '1M', '6M', '1Y'] as const;

interface TargetControlsProps {
  editor: PriceTargetEditor;
  isSimple: boolean;
  intervalKey: AssetChartIntervalKey;
  onChangeInterval: (key: AssetChartIntervalKey) => void;
}

/** What stands under the chart while the keypad is closed. */
export function TargetControls({ editor, isSimple, ...interval }: TargetControlsProps) {
  const { t } = useTranslation();
  const { hintOpacity, isAtInitialPosition } = editor.chart;
  // Follows a shared value, so the hint fades without a React render. Being transparent doesn't
  // hide it from screen readers, which is why aria-hidden is set as well.
  const fading = useAnimatedStyle(() => ({ opacity: hintOpacity.get() }));
  // Gives false in the simple editor, which React renders as nothing, leaving the hint the whole
  // row.
  const stepButton = (direction: 'up' | 'down') =>
    !isSimple && (
      <StepButton
        accessibilityHint={t('PRICE_TARGET.STEP_HINT')}
        accessibilityLabel={t(direction === 'up' ? 'PRICE_TARGET.RAISE' : 'PRICE_TARGET.LOWER')}
        icon={direction === 'up' ? Plus : Minus}
        onStep={() => editor.step(direction)}
      />
    );

  return (
    <Layout gap={5} spacingHorizontal={5}>
      {!isSimple && <ChartIntervals {...interval} intervals={INTERVALS} />}
      <Layout align="center" gap={4} horizontal>
        {stepButton('down')}
        <Layout flex>
          <Animated.View aria-hidden={!isAtInitialPosition} style={fading}>
            <Text textAlign="center" tone="neutral" type="body3">
              {t('PRICE_TARGET.HINT')}
            </Text>
          </Animated.View>
        </Layout>
        {stepButton('up')}
      </Layout>
    </Layout>
  );
}
