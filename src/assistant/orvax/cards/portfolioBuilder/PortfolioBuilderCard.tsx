/*
 * Shows the split as a ring with a stepper and a list of assets, inside a shell that takes the
 * approval by swipe. The parent owns the value: a step, a tap, a finished drag or a toggle ends in
 * `onChange`, and the new value comes back through the props. A drag in progress is the exception,
 * as it moves only shared values on the way and reports its result at the end. The state hook
 * supplies those shared values to ring, centre texts, stepper and rows, so they move together.
 */
import { Foundation } from '@frontend/design-system-core';
import { ChevronDownSmall } from '@frontend/design-system-icons';
import {
  AnimatedText,
  Button,
  Layout,
  selectionAsync,
  Text,
  Touchable,
  useHeldTouchStopsScrolling,
} from '@frontend/design-system-ui-kit-mobile';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useAgentWords } from '../../useAgentWords';
import { useNumberMarks } from '../numberMarks';
import { ApprovalCardShell } from '../tradeApproval/ApprovalCardShell';
import { DONUT_SIZE, getDonutRadius, SELECTED_STROKE_WIDTH } from './donut';
import { formatDollarLabelWorklet, formatPercentLabelWorklet } from './labels';
import { PortfolioBuilderAssetRow } from './PortfolioBuilderAssetRow';
import { PortfolioBuilderDonutGraphic } from './PortfolioBuilderDonutGraphic';
import { ShareStepper } from './ShareStepper';
import { rebalanceOtherAllocations, roundPortfolioBuilderAllocations } from './shares';
import { useTranslation } from './texts';
import type { PortfolioBuilderCardProps, PortfolioBuilderValue } from './types';
import { usePortfolioBuilderCardGestures } from './usePortfolioBuilderCardGestures';
import { usePortfolioBuilderCardState } from './usePortfolioBuilderCardState';

/**
 * Maps a decision to the look of the finished swipe. Without a decision no variant is passed, and
 * an unsent answer is shown as neutral whatever the decision says.
 */
const OUTCOMES = { approved: 'success', rejected: 'neutral' } as const;

/**
 * An amount split over assets. The customer changes the shares on the ring, which always add up to
 * the whole, and approves them by a swipe.
 */
export function PortfolioBuilderCard(props: PortfolioBuilderCardProps) {
  const { title, subtitle, totalAmount, isSubmitting, decision, isUnsent = false } = props;
  const { onChange, onSubmit, onChangeAssets } = props;
  const { allocations, selectedAllocationId, assetsExpanded } = props;
  const { t } = useTranslation();
  const say = useAgentWords();
  const marks = useNumberMarks();
  // One switch for all that alters the split: the gestures, stepper, row presses, change of assets
  // and the swipe. Opening and closing the list does not depend on it, so a settled card can still
  // be read in full.
  const isEditable = !isSubmitting && !props.isClosed;
  const count = allocations.length;
  // A card that cannot be edited is drawn without a selection, even if the value still holds one,
  // so no asset stays highlighted or dimmed after the decision.
  const state = usePortfolioBuilderCardState({
    allocations,
    selectedAllocationId: isEditable ? selectedAllocationId : undefined,
    assetsExpanded,
    totalAmount,
    caption: isEditable
      ? t('ORVAX_CHAT.PORTFOLIO_BUILDER.EDITABLE', { count })
      : t('ORVAX_CHAT.PORTFOLIO_BUILDER.ASSETS', { count }),
  });
  const { selectedIndex, liveAllocations, styles: moving } = state;
  // Undefined when nothing is selected. It is the very object from the list, which is why the rows
  // below can compare by identity instead of by id.
  const selected = allocations[selectedIndex];
  // This ref goes on the ring's view, which is marked as not collapsable so that a native view
  // stays there for it.
  const area = useHeldTouchStopsScrolling(state.dragActive);

  // Fills in the unchanged fields, so the parent gets a complete value and can store it as it is.
  // The argument comes last and wins.
  const change = (changed: Partial<PortfolioBuilderValue>) =>
    onChange({ allocations, selectedAllocationId, assetsExpanded, ...changed });

  function select(id: string | undefined) {
    // Choosing what is already chosen does nothing, so there is neither a tick under the finger
    // nor a needless change. Undefined clears the selection, which is how a second press on a row
    // works.
    if (id === selected?.id) return;
    void selectionAsync();
    change({ selectedAllocationId: id });
  }

  // Changes the selected share by whole steps, so 25 and a step of 5 aim at 30, while the other
  // shares are rebalanced around it. Without a selection there is nothing to step.
  function step(steps: number) {
    if (!selected) return;
    const target = selected.percentage + steps;
    const next = rebalanceOtherAllocations(allocations, selectedIndex, target, true);
    change({ allocations: next });
    // Read back from the result, so that what is announced is the share the card now holds and not
    // merely the one aimed for.
    const share = next[selectedIndex]?.percentage ?? target;
    AccessibilityInfo.announceForAccessibility(formatPercentLabelWorklet(share, marks));
  }

  // The gestures work on the shared values in the state and come back here for a tap, for the tick
  // at the start and for the final result.
  const gesture = usePortfolioBuilderCardGestures(state, {
    isEditable,
    handleTapSelect: select,
    beginGestureSession: () => void selectionAsync(),
    finalizeGestureSession: (dragged) => {
      // A gesture that ends without dragged allocations leaves the value as it was.
      if (!dragged) return;
      // Drags pass through fractions of a percent, so the shares are rounded before they are
      // stored. The selected index goes along so that the rounding knows which share was being
      // moved.
      change({ allocations: roundPortfolioBuilderAllocations(dragged, selectedIndex) });
    },
  });

  // The shell's question spells the split out in words, such as 'Bitcoin: 40%' on a line of its
  // own, from the stored allocations. The texts in the middle of the ring let touches through to
  // the gesture beneath, and they take a smaller type from 100,000 on, where the amount gets too
  // long for the hole.
  return (
    <ApprovalCardShell
      isLoading={isSubmitting}
      question={{
        title: t('ORVAX_CHAT.PORTFOLIO_BUILDER.QUESTION', {
          amount: formatDollarLabelWorklet(totalAmount, marks),
        }),
        body: allocations
          .map(({ name, percentage }) => `${name}: ${formatPercentLabelWorklet(percentage, marks)}`)
          .join('\n'),
        action: t('ORVAX_CHAT.PORTFOLIO_BUILDER.APPROVE'),
      }}
      swipeCompleteText={props.swipeCompleteText}
      swipeDisabled={!isEditable}
      swipeProcessingText={props.swipeProcessingText}
      swipeText={props.swipeText}
      swipeVariant={isUnsent ? 'neutral' : decision && OUTCOMES[decision]}
      onSwipeComplete={onSubmit}
    >
      <Animated.View style={[styles.heading, moving.heading]}>
        <Text accessibilityRole="header" type="heading5">
          {title}
        </Text>
        {subtitle && (
          <Text tone="neutral" type="body3">
            {subtitle}
          </Text>
        )}
      </Animated.View>

      <GestureDetector gesture={gesture}>
        <Animated.View
          collapsable={false}
          ref={area}
          style={[styles.donut, moving.donut]}
          testID="PortfolioBuilderDonut"
        >
          <PortfolioBuilderDonutGraphic
            allocations={allocations}
            dragProgress={state.dragProgress}
            handleBeat={state.handleBeat}
            hasSelection={selected !== undefined}
            reduceMotion={state.reduceMotion}
            segmentsValue={state.segmentsValue}
            selectedAllocation={selected}
            selectedAllocationId={selected?.id}
            selectedIndexValue={state.selectedIndexValue}
          />
          <Animated.View pointerEvents="none" style={[styles.center, moving.center]}>
            <AnimatedText
              numberOfLines={1}
              style={styles.centerText}
              text={state.centerAmount}
              type={totalAmount < 100_000 ? 'heading4' : 'label1'}
            />
            <AnimatedText
              numberOfLines={1}
              style={styles.centerText}
              text={state.centerCaption}
              tone="neutral"
              type="body4"
            />
          </Animated.View>
        </Animated.View>
      </GestureDetector>

      {isEditable && (
        <View style={styles.stepper}>
          {selected ? (
            <ShareStepper asset={selected.asset} summary={state.selectionSummary} onStep={step} />
          ) : (
            <Text textAlign="center" tone="neutral" type="body3">
              {t('ORVAX_CHAT.PORTFOLIO_BUILDER.HINT')}
            </Text>
          )}
        </View>
      )}

      <Touchable
        accessibilityState={{ expanded: assetsExpanded }}
        activeOpacity={1}
        onPress={() => change({ assetsExpanded: !assetsExpanded })}
        onPressedChange={state.onTogglePressedChange}
      >
        <Animated.View style={[styles.toggle, moving.toggle]}>
          <Text flex={1} type="label3">
            {say(state.groupLabel)}
          </Text>
          <Text tone="neutral" type="body3">
            {t('ORVAX_CHAT.PORTFOLIO_BUILDER.ASSETS', { count })}
          </Text>
          <View style={assetsExpanded && styles.turned}>
            <ChevronDownSmall size="sm" tone="neutral" />
          </View>
        </Animated.View>
      </Touchable>
      {assetsExpanded && (
        <Animated.View entering={FadeIn} exiting={FadeOut}>
          <Layout gap={1}>
            {allocations.map((allocation, index) => (
              <PortfolioBuilderAssetRow
                allocation={allocation}
                index={index}
                isDimmed={selected !== undefined && selected !== allocation}
                isSelected={selected === allocation}
                key={allocation.id}
                liveAllocations={liveAllocations}
                totalAmount={totalAmount}
                onPress={
                  isEditable
                    ? () => select(selected === allocation ? undefined : allocation.id)
                    : undefined
                }
              />
            ))}
            {isEditable && onChangeAssets && (
              <Button
                emphasis="none"
                size="sm"
                text={t('ORVAX_CHAT.PORTFOLIO_BUILDER.CHANGE_ASSETS')}
                onPress={onChangeAssets}
              />
            )}
          </Layout>
        </Animated.View>
      )}
    </ApprovalCardShell>
  );
}

/**
 * Has to stand before HOLE and the styles, which read the spacing as soon as the module loads.
 */
const { spacing, borderRadius } = Foundation;
/** The hole of the ring, within which the texts stay. */
const HOLE = 2 * getDonutRadius() - SELECTED_STROKE_WIDTH - spacing[4];

/**
 * The centre spans the ring's full height and is as wide as the hole, so its texts sit in the
 * middle whatever their number of digits. The toggle is at least 44 high, which leaves room for a
 * finger.
 */
const styles = StyleSheet.create({
  heading: { gap: spacing[1] },
  donut: { width: DONUT_SIZE, height: DONUT_SIZE, alignSelf: 'center' },
  center: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignSelf: 'center',
    justifyContent: 'center',
    width: HOLE,
  },
  centerText: { textAlign: 'center' },
  // As high as the buttons, so that a selection moves nothing.
  stepper: { minHeight: 44, justifyContent: 'center' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[3],
    minHeight: 44,
    paddingHorizontal: spacing[4],
    borderRadius: borderRadius[4],
  },
  turned: { transform: [{ rotate: '180deg' }] },
});
