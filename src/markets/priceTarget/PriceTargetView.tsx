/*
 * Lets the customer choose a target price for a pair on a chart or by keypad, and passes it to the
 * callback in the route's params. PriceTargetView keeps what must outlast a reversal of the pair:
 * the direction and one target for each way round. Editor holds the rest and is mounted anew for
 * each direction. Inside it a single editor object from usePriceTargetEditor is shared by the
 * plot, the input and the controls, so they all act on the same target.
 */
import { useShake } from '@frontend/amount-input';
import type { AssetChartIntervalKey } from '@frontend/asset-stats';
import { Convert, KeyboardDown, KeyboardUp } from '@frontend/design-system-icons';
import {
  Button,
  IconButton,
  Layout,
  PressedByEnter,
  Screen,
  Text,
  Touchable,
  useTakesBottom,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useRootNavigation, useRouteParams } from '../../base/navigation';
import { canConfirm } from './canConfirm';
import { TargetPlot } from './chart/TargetPlot';
import { TargetDistance } from './input/TargetDistance';
import { TargetFigure } from './input/TargetFigure';
import { TargetInput } from './input/TargetInput';
import type { PriceTargetViewParams } from './params';
import { TargetControls } from './TargetControls';
import { useTranslation } from './texts';
import { usePriceTargetEditor } from './usePriceTargetEditor';
import { useSimplePriceTargetExperiment } from './useSimplePriceTargetExperiment';

/**
 * The caller's own properties come first, so they can't replace the variant or the assets. The
 * assets are named as the route gave them, even while the pair is shown reversed.
 */
const describe = ({ analyticsProps, variant, baseAsset, quoteAsset }: PriceTargetViewParams) => ({
  ...analyticsProps,
  variant,
  baseAsset: baseAsset.asset,
  quoteAsset: quoteAsset.asset,
});

interface EditorProps {
  params: PriceTargetViewParams;
  reversed: boolean;
  initialValue: string;
  /**
   * Receives the target of the direction being left, so that it can be restored later.
   */
  onReverse: (target: string) => void;
}

function Editor({ params, reversed, initialValue, onReverse }: EditorProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { variant, requirePriceChange } = params;
  const { simplePriceTarget } = useSimplePriceTargetExperiment();
  const [intervalKey, setIntervalKey] = useState<AssetChartIntervalKey>('1M');
  // For DOT priced in SOL, reversing makes SOL the base, and the price then says how many DOT one
  // SOL costs.
  const baseAsset = reversed ? params.quoteAsset : params.baseAsset;
  const quoteAsset = reversed ? params.baseAsset : params.quoteAsset;
  const editor = usePriceTargetEditor({ baseAsset, quoteAsset, initialValue }, intervalKey);
  const { controls, chart, format, livePrice, inputValue, isInputFocused } = editor;

  const shake = useShake();
  const { withMutex, isExecuting } = useAsyncMutex();
  // Reads the target at the moment of the press. The callback's promise is awaited, so the mutex
  // stays held and the button keeps loading until the caller's save has ended. Leaving the screen
  // is up to the caller.
  async function confirm() {
    const target = controls.readTarget();
    if (!target || !livePrice) return;
    trackingPlan.priceTargetConfirmed({ ...describe(params), source: editor.source });
    // The target and the live price are both in the direction now shown; the flag tells the caller
    // which one that is.
    await params.onTargetPriceSelected(target, reversed, { amount: livePrice });
  }
  // A target alone isn't enough: without a live price confirm would return having done nothing, so
  // the button stays disabled until the pair is priced.
  const isEnabled = canConfirm({
    hasTarget: editor.hasTarget && editor.isPriced,
    isInitialPosition: chart.isAtInitialPosition,
    isHistoryLoading: chart.data.isLoading,
    requirePriceChange,
    isInputFocused,
    inputValue,
  });

  const keypadLabel = t(isInputFocused ? 'PRICE_TARGET.HIDE_KEYPAD' : 'PRICE_TARGET.TYPE');
  // Only a conversion can be reversed. The alert editor's callback ignores the reversed flag and
  // would take a reversed price for one in the quote currency.
  const actions = (
    <Layout gap={5} horizontal>
      {variant === 'convert' && (
        <IconButton
          accessibilityLabel={t('PRICE_TARGET.REVERSE', { asset: baseAsset.asset })}
          icon={Convert}
          onPress={() => onReverse(editor.chosenPrice)}
        />
      )}
      <IconButton
        accessibilityLabel={keypadLabel}
        icon={isInputFocused ? KeyboardDown : KeyboardUp}
        onPress={editor.toggleKeypad}
      />
    </Layout>
  );

  // A press on the figure or the texts around it toggles the keypad just as the header button
  // does. The typed text is shown as it stands only while the input has focus; otherwise the
  // figure shows the rounded target. Refused input shakes the figure alone.
  return (
    <Screen
      header={
        <Screen.NavBar
          headerRight={actions}
          title={t('PRICE_TARGET.TITLE')}
          onBack={navigation.goBack}
        />
      }
      testID="PriceTargetView"
    >
      <Touchable activeOpacity={1} onPress={editor.toggleKeypad}>
        <Text textAlign="center" spacingTop={3} tone="neutral" type="body2">
          {t(`PRICE_TARGET.LEAD.${variant}`, { asset: baseAsset.asset })}
        </Text>
        <Animated.View style={shake.style}>
          <TargetFigure
            format={format}
            targetPriceRounded={controls.targetPriceRounded}
            typed={isInputFocused ? inputValue : undefined}
          />
        </Animated.View>
        <TargetDistance
          currentPrice={editor.line.currentPrice.amount}
          formattedCurrentPrice={livePrice ? format(livePrice) : undefined}
          targetPrice={controls.targetPrice}
        />
      </Touchable>
      <TargetPlot editor={editor} isSimple={simplePriceTarget} />
      <TargetInput editor={editor} onRefused={shake.runFailAnimation}>
        <TargetControls
          editor={editor}
          intervalKey={intervalKey}
          isSimple={simplePriceTarget}
          onChangeInterval={setIntervalKey}
        />
      </TargetInput>
      <View onLayout={useTakesBottom()}>
        <PressedByEnter>
          <Button
            disabled={!isEnabled}
            loading={isExecuting}
            size="xxl"
            spacing={5}
            text={t('PRICE_TARGET.CONFIRM', { context: variant })}
            onPress={() => void withMutex(confirm)}
          />
        </PressedByEnter>
      </View>
    </Screen>
  );
}

export function PriceTargetView() {
  const params = useRouteParams<'PriceTargetView'>();
  // The params give only the starting direction; later changes to them don't reach this state.
  const [reversed, setReversed] = useState(params.initialReversed);
  // The target for the direction on screen, and the one set aside for the other.
  const [targets, setTargets] = useState({ shown: params.initialValue, other: '' });
  // Reads the params without making them a dependency of the effect, so the view is reported when
  // the screen mounts and not again on a reversal.
  const trackView = useEffectEvent(() => trackingPlan.priceTargetEditorViewed(describe(params)));
  useEffect(() => void trackView(), []);
  // The other way round is another price, with its own history, scale and decimals.
  return (
    <Editor
      key={String(reversed)}
      initialValue={targets.shown}
      params={params}
      reversed={reversed}
      onReverse={(target) => {
        // The two targets change places: leaving with 7 stores it as the other one, and coming
        // back shows 7 again. Both updates land in the same render, so the Editor mounted under
        // the new key starts from the right value.
        setTargets({ shown: targets.other, other: target });
        setReversed(!reversed);
      }}
    />
  );
}
