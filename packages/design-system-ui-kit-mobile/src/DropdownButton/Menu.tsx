/*
 * Shows a menu in a modal overlay and reports the id of the item that is pressed. Once the frame
 * is laid out, the frame and the anchor are measured, `placeMenu` turns the two boxes into a
 * place, and that place goes into state. Until then the panel is mounted but transparent;
 * afterwards it fades in and one item takes the focus. The menu doesn't close itself: its owner
 * decides that in `onChoose` and `onDismiss`.
 */
import { Foundation, isRightToLeft, readColor, useTheme } from '@frontend/design-system-core';
import { CheckSmall } from '@frontend/design-system-icons';
import { createContext, type RefObject, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { getBoxShadowStyle, useContainerShadow } from '../Container';
import { ModalFrame, Overlay } from '../Overlay';
import { MIN_TOUCH_TARGET, measure, rovingKeys } from '../primitives';
import { useInsets } from '../Screen/safeArea';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { useTranslation } from '../texts';
import { type MenuKind, menuItemRole } from './menuItemRole';
import { type MenuPlace, placeMenu } from './placeMenu';
import type { MenuItem } from './useDropdown';

/** Tells a trigger whether its menu is open. */
export const MenuOpenContext = createContext<boolean | undefined>(undefined);

interface MenuProps {
  /**
   * Has to be mounted when the menu is laid out, since its box is measured then.
   */
  anchor: RefObject<View | null>;
  items: readonly MenuItem[];
  kind: MenuKind;
  /**
   * These items bear a check mark, and the first of them in the list takes the focus on opening.
   */
  chosenIds: readonly string[];
  onChoose: (id: string) => void;
  onDismiss: () => void;
}

/**
 * Counted twice in the height of the panel, and taken off its corner radius for the items, so that
 * the inner curves follow the outer one.
 */
const PADDING = 6;

/**
 * A Reanimated CSS transition, in milliseconds. Only the opacity is animated; position and size
 * apply at once, so the panel doesn't slide in from where it was first drawn.
 */
const appearing: CSSStyle<ViewStyle> = { transitionProperty: 'opacity', transitionDuration: 120 };

/** A list of items that floats above the screen, at the control that opened it. */
export function Menu({ onDismiss, ...props }: MenuProps) {
  const { t } = useTranslation();
  const label = t('designSystem.options');
  return (
    <Overlay layer="menu">
      <ModalFrame accessibilityLabel={label} hasBackdrop={false} onDismiss={onDismiss}>
        <MenuPanel {...props} />
      </ModalFrame>
    </Overlay>
  );
}

function MenuPanel({ anchor, items, kind, chosenIds, onChoose }: Omit<MenuProps, 'onDismiss'>) {
  const theme = useTheme();
  const insets = useInsets();
  const { fontScale } = useWindowDimensions();
  const shadow = getBoxShadowStyle(useContainerShadow({ elevation: '6' }));
  const frameView = useRef<View>(null);
  const firstToFocus = useRef<View>(null);
  // Undefined until both boxes are measured. `start` is kept next to `x` because the style is
  // mirrored in right-to-left languages, while `x` counts from the left.
  const [place, setPlace] = useState<MenuPlace & { start: number }>();

  // Runs at each layout of the frame, so a frame that changes its size places the menu anew. The
  // second measurement is nested in the first because the place needs both boxes.
  const findPlace = () =>
    measure(frameView.current, (frame) =>
      measure(anchor.current, (anchorBox) => {
        // An estimate from the minimum height of a row, grown with the user's font size. If the
        // touch target were 48, five items at a scale of 1 would give 5 * 48 + 2 * 6 = 252. It
        // only helps to choose the side; the panel is limited by `maxHeight`, and the list scrolls
        // within it.
        const height = items.length * MIN_TOUCH_TARGET * fontScale + 2 * PADDING;
        const found = placeMenu({ anchor: anchorBox, frame, height, insets });
        // In right-to-left languages `start` is the distance from the right edge. In a frame 400
        // wide, a menu 232 wide at x 12 gets 400 - 12 - 232 = 156.
        const start = isRightToLeft() ? frame.width - found.x - found.width : found.x;
        setPlace({ ...found, start });
      }),
    );

  const isPlaced = place !== undefined;
  // Waits for the place so that the focus lands on a visible panel. It depends on the boolean and
  // not on `place`, so that placing the menu again doesn't pull the focus back from where the user
  // has moved it.
  useEffect(() => {
    if (isPlaced) firstToFocus.current?.focus();
  }, [isPlaced]);

  // With nothing chosen the first item is taken. An empty list gives undefined, hence the `?.`
  // where it is used.
  const focusedItem = items.find(({ id }) => chosenIds.includes(id)) ?? items[0];
  // `collapsable={false}` keeps Android from flattening away a view that has to be measured.
  // `box-none` lets touches beside the panel pass through this full-size view to what lies behind
  // it.
  return (
    <View
      ref={frameView}
      collapsable={false}
      onLayout={findPlace}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      <Animated.View
        style={[
          styles.panel,
          appearing,
          place?.vertical,
          {
            opacity: Number(isPlaced),
            start: place?.start,
            width: place?.width,
            maxHeight: place?.maxHeight,
            backgroundColor: readColor('BG', theme, 'bottom-sheet-bg'),
            borderColor: readColor('container', theme, 'border'),
          },
          shadow,
        ]}
      >
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
          <View {...rovingKeys('menuitem')} role="menu" style={styles.items}>
            {items.map(({ id, label }) => (
              <Touchable
                key={id}
                ref={id === focusedItem?.id ? firstToFocus : undefined}
                accessibilityState={kind === 'actions' ? {} : { checked: chosenIds.includes(id) }}
                activeBackgroundColor={readColor('dropdown-button', theme, 'DEFAULT')}
                onPress={() => onChoose(id)}
                role={menuItemRole(kind)}
                style={styles.item}
              >
                <Text flexShrink={1}>{label}</Text>
                {chosenIds.includes(id) && <CheckSmall size="sm" tone="brand" />}
              </Touchable>
            ))}
          </View>
        </ScrollView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', borderWidth: 1, borderRadius: Foundation.borderRadius[5] },
  items: { padding: PADDING },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Foundation.spacing[4],
    minHeight: MIN_TOUCH_TARGET,
    paddingHorizontal: Foundation.spacing[4],
    paddingVertical: Foundation.spacing[3],
    borderRadius: Foundation.borderRadius[5] - PADDING,
    outlineOffset: -2,
  },
});
