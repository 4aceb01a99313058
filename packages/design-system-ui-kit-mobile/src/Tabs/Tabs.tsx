/*
 * Renders a row of tabs, each a ChoiceButton with an optional icon and badge, inside a tablist
 * frame. The caller holds the selection: a press only reports an id through onChange, and the row
 * changes once selectedTabId comes back different. useTabStyles supplies colours and measures. A
 * scrolling row also feeds its layout events to useScrollToTab, which moves the selected tab
 * towards the middle.
 */
import { type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { Badge, type BadgeTone } from '../Badge';
import { type IconSource, rovingKeys } from '../primitives';
import { ChoiceButton, rovingTabIndex, useFrameOverhang } from '../SegmentedControl/ChoiceButton';
import { Skeleton } from '../Skeleton';
import { useTranslation } from '../texts';
import { useScrollToTab } from './useScrollToTab';
import { type TabSize, type TabVariant, useTabStyles } from './useTabStyles';

/** A row of tabs may be wider than its place, and then scrolls. */
export const SCROLL_VIEW_OVERFLOW = true;

export interface Tab<Id extends string = string> {
  /**
   * Must be unique in the row: it is the React key, the name the tab's measured place is stored
   * under, and what selectedTabId is compared with.
   */
  id: Id;
  label: string;
  icon?: IconSource;
  /** After the label, for example a count. */
  badgeEnd?: { text: string; tone?: BadgeTone };
  /** In layout points: the label's placeholder while it loads. */
  skeletonWidth?: number;
}

export interface TabsProps<Id extends string = string>
  extends SpacingProps,
    Pick<ViewProps, 'accessibilityLabel' | 'testID'> {
  tabs: readonly Tab<Id>[];
  /**
   * Undefined, or an id that no tab has, leaves the row without a selected tab.
   */
  selectedTabId: Id | undefined;
  onChange: (id: Id) => void;
  size?: TabSize;
  variant?: TabVariant;
  /**
   * Turns every given tab into a placeholder, so the list must already hold as many tabs as the
   * loading row should show.
   */
  skeleton?: boolean;
  /** False keeps the tabs fixed: they share the row. */
  scrollEnabled?: boolean;
  /** Bring the selected tab into view as soon as its place is known. */
  scrollToTabOnLayout?: boolean;
  /** Bring a tab into view when it is selected. */
  scrollToTabOnSelect?: boolean;
  tabsRef?: Ref<ScrollView>;
}

/**
 * Reached only through the skeleton prop, since a tab that loads on its own has to bring a
 * skeletonWidth.
 */
const DEFAULT_SKELETON_WIDTH = 56;

/** Switches between the views of one screen. */
export function Tabs<Id extends string>(props: TabsProps<Id>) {
  const { t } = useTranslation();
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    tabs,
    selectedTabId,
    onChange,
    size = 'md',
    variant = 'on-container',
    skeleton = false,
    scrollEnabled = SCROLL_VIEW_OVERFLOW,
    scrollToTabOnLayout = true,
    scrollToTabOnSelect = true,
    tabsRef,
    ...viewProps
  } = restProps;
  const look = useTabStyles({ size, variant });
  const { borderRadius, gap, iconSize, paddingHorizontal, paddingVertical, textType } = look;
  // One object for both the buttons and useFrameOverhang, so that the overhang is worked out from
  // the same padding the buttons get.
  const pill = { borderRadius, gap, paddingHorizontal, paddingVertical };
  const overhang = useFrameOverhang({ pill, textType });
  const row = useRef<ScrollView>(null);
  // Runs at mount, after the ScrollView below has attached itself to row, so a caller's ref gets
  // the scroll view itself.
  useImperativeHandle(tabsRef, () => row.current as ScrollView, []);
  const { onContentSizeChange, onRowLayout, onTabLayout } = useScrollToTab(row, {
    selectedTabId,
    onLayout: scrollToTabOnLayout,
    onSelect: scrollToTabOnSelect,
  });
  const loadingLabel = t('designSystem.loading');
  // -1 when nothing matches. Comparing positions and not ids below marks one tab at most as
  // selected.
  const selectedIndex = tabs.findIndex(({ id }) => id === selectedTabId);

  const buttons = tabs.map(({ id, label, icon, badgeEnd, skeletonWidth }, index) => {
    const isSelected = index === selectedIndex;
    // A blank label counts as loading only together with a skeletonWidth: " " with 40 shows a bar
    // 40 wide, while " " alone stays an ordinary tab that can be pressed.
    const isLoading = skeleton || (label.trim() === '' && skeletonWidth !== undefined);
    return (
      <ChoiceButton
        key={id}
        role="tab"
        accessibilityLabel={isLoading ? loadingLabel : undefined}
        label={isLoading ? '' : label}
        icon={isLoading ? undefined : icon}
        isSelected={isSelected}
        disabled={isLoading}
        look={{
          backgroundColor: isSelected && !isLoading ? look.selectedBackgroundColor : undefined,
          contentColor: isSelected ? look.selectedContentColor : look.contentColor,
          iconSize,
          pill,
          textType,
        }}
        onLayout={(event) => onTabLayout(id, event)}
        onPress={() => onChange(id)}
        style={scrollEnabled ? styles.growing : styles.equal}
        tabIndex={rovingTabIndex(index, selectedIndex)}
      >
        {isLoading ? (
          <Skeleton style={[styles.label, { width: skeletonWidth ?? DEFAULT_SKELETON_WIDTH }]} />
        ) : (
          badgeEnd && (
            <View style={styles.badge}>
              <Badge size="sm" {...badgeEnd} />
            </View>
          )
        )}
      </ChoiceButton>
    );
  });

  // Without scrolling, a plain View takes the place of the ScrollView and reports no row width, so
  // useScrollToTab stays idle. In both cases the negative margin takes the buttons' overhang back
  // out of the frame's height.
  return (
    <View
      {...viewProps}
      {...rovingKeys('tab')}
      accessibilityRole="tablist"
      style={[
        { backgroundColor: look.backgroundColor, borderRadius },
        look.borderColor && { borderColor: look.borderColor, borderWidth: 1 },
        spacingStyle,
      ]}
    >
      {scrollEnabled ? (
        <ScrollView
          ref={row}
          horizontal
          contentContainerStyle={styles.content}
          onContentSizeChange={onContentSizeChange}
          onLayout={onRowLayout}
          showsHorizontalScrollIndicator={false}
          style={{ borderRadius, marginVertical: -overhang }}
        >
          {buttons}
        </ScrollView>
      ) : (
        <View style={[styles.content, { marginVertical: -overhang }]}>{buttons}</View>
      )}
    </View>
  );
}

/**
 * The growing style starts from each tab's own width and shares what is left, the equal one
 * ignores that width. In a row of 300, tabs of 60 and 120 become 120 and 180 when growing, but 150
 * each when equal.
 */
const styles = StyleSheet.create({
  // Must not make its tab higher than the others.
  badge: { marginVertical: -4 },
  content: { flexDirection: 'row', flexGrow: 1 },
  equal: { flex: 1 },
  growing: { flexGrow: 1 },
  label: { height: 12, borderRadius: 6 },
});
